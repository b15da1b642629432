/*
 * Drives the default-address effect through the real store with a callback that throws on an empty
 * result.
 */
import { ensureAppStore } from '@/store/appStore';

const { dispatch, getState } = ensureAppStore();

test('a callback that fails on the default address is told that there is none', async () => {
  const heard: unknown[] = [];
  await dispatch({
    type: 'address/getDefault',
    callback: ({ result }) => {
      heard.push(result);
      if (!result) throw new Error('no result');
    },
  });
  // The failed reply comes first with null; the throw then brings the stand-by answer with id 0.
  expect(heard).toEqual([null, { info: { id: 0 } }]);
  expect(getState().address.getDefault).toMatchObject({ code: 10005 });
});
