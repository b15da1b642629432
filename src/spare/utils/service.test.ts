/*
 * Checks how createService joins an entry with the options of its table, using the studio server
 * to delay a reply and to show which headers and data arrived.
 */
import type { ApiResponse } from '@/utils/apiResponse';
import { control } from '../../../studio/control';
import { createService } from './service';

const studio = process.env.STUDIO_WORLD ?? '';

test('an entry of a service table wins over the options of the table', async () => {
  // The delay of 300 lies between the 20 of the entry slow and the 5000 of the table, so a
  // time-out proves that the entry's own limit was used.
  await control(studio, { fault: { path: 'phones', delay: 300, code: 0 }, clearCalls: true });
  const service = createService(
    {
      list: { url: '/server/user/area', headers: { Source: 'b' } },
      slow: { url: '/server/phones', timeout: 20 },
      count: {
        url: '/server/user/area',
        timeout: 0,
        transformRequest: (name: string) => ({ name }),
        transformResponse: (reply: ApiResponse<unknown[]>) => reply.result?.length,
      },
    },
    { headers: { Source: 'a', Version: 'v3' }, timeout: 5000 },
  );
  expect(await service.list()).toMatchObject({ code: 0 });
  expect(await service.slow()).toMatchObject({ code: 999, msg: '请求超时，请检查本地服务或网络后重试' });
  // Its time-out of 0 falls back to 5000, and the answer is the length that transformResponse
  // returns, not a reply.
  expect(await service.count('x')).toBeGreaterThan(0);
  const { calls } = await control(studio);
  const area = calls.filter(call => call.path.endsWith('/area'));
  // The entry replaces Source but keeps Version from the table.
  expect(area.map(({ method, data, headers }) => [method, data, headers.source, headers.version])).toEqual([
    ['GET', {}, 'b', 'v3'],
    ['GET', { name: 'x' }, 'a', 'v3'],
  ]);
});
