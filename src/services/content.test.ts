/*
 * Checks what two content services really send, by reading back the calls that the studio has
 * recorded.
 */
import { keyValue } from '@/platform/keyValue';
import { control } from '../../studio/control';
import { lessonService } from './lesson';
import { pageService } from './page';

const studio = process.env.STUDIO_WORLD ?? '';

test('pages are asked for in their compact form unless the caller wants another', async () => {
  const { result } = await pageService.info({ id: 8 });
  await pageService.info({ id: 8, compact: 0 });
  const { calls } = await control(studio);
  expect(result?.body?.length).toBeGreaterThan(0);
  // The numbers arrive as text, and the caller's `compact: 0` has to win over the default of 1.
  expect(calls.map(call => call.data)).toEqual([
    { compact: '1', id: '8' },
    { compact: '0', id: '8' },
  ]);
});

test('the playback settings are read without a sign-in', async () => {
  // Earlier calls are cleared so that `calls[0]` below is the one for the playback settings.
  await control(studio, { clearCalls: true });
  // A token has to be stored here, or the empty header would prove nothing.
  await keyValue.set('token', JSON.stringify({ access_token: 'abc' }));
  expect(await lessonService.playbackConfig()).toMatchObject({ code: 0 });
  expect((await control(studio)).calls[0]?.headers['access-token']).toBe('');
});
