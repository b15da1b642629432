/*
 * Checks that a failed `area/list` leaves the stored tree alone.
 */
import { ensureAppStore } from '@/store/appStore';
import { control } from '../../studio/control';

const studio = process.env.STUDIO_WORLD ?? '';
const { dispatch, getState } = ensureAppStore();

test('a region tree that is there outlives a failed reply', async () => {
  // Fails once only, so the second call gets through and fills the tree.
  await control(studio, { fault: { path: 'area/list', code: 5, times: 1 } });
  await dispatch({ type: 'area/list' });
  expect(getState().area.list).toEqual([]);
  await dispatch({ type: 'area/list' });
  const tree = getState().area.list;
  expect(tree[0]).toMatchObject({ name: '北京市' });
  await control(studio, { fault: { path: 'area/list', drop: true } });
  await dispatch({ type: 'area/list' });
  // `toBe` asks for the very same array, not an equal one.
  expect(getState().area.list).toBe(tree);
});
