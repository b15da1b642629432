/*
 * Runs the retry with a request that is refused each time, once without and once with another
 * store to turn to.
 */
import { requestWithAppointmentStorePermissionRetry } from './permissionRetry';

test('a refused store is asked for once more', async () => {
  const request = jest.fn(async () => ({ code: 403 }));
  const ask = (retry: string) =>
    requestWithAppointmentStorePermissionRetry({
      storeId: 'a',
      request,
      shouldRetry: reply => reply.code === 403,
      resolveRetryStoreId: async () => retry,
    });
  expect(await ask('')).toMatchObject({ storeId: 'a', retried: false });
  expect(await ask('b')).toMatchObject({ storeId: 'b', retried: true });
  // One request where the resolver gave an empty id, two where it gave 'b', whose second refusal
  // is handed back as it is.
  expect(request).toHaveBeenCalledTimes(3);
});
