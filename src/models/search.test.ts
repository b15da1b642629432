/*
 * Checks the search history through the store, reading it back with a fresh `search/list` each
 * time because adding does not refresh the list in the state. Storage and store are not reset in
 * between, so the tests depend on their order.
 */
import { keyValue } from '@/platform/keyValue';
import { ensureAppStore } from '@/store/appStore';
import { forgetMember } from '@/utils/memberStorage';

const store = ensureAppStore();

async function history() {
  await store.dispatch({ type: 'search/list' });
  return store.getState().search.list.result?.list;
}

test('keeps each keyword once, newest first, also when several are added at once', async () => {
  expect(await history()).toBeNull();
  // The third add moves 足尖鞋 to the front again instead of listing it twice.
  await Promise.all(
    ['足尖鞋', '舞裙', '足尖鞋'].map(value => store.dispatch({ type: 'search/add', payload: { value } })),
  );
  expect(await history()).toEqual([{ value: '足尖鞋' }, { value: '舞裙' }]);
  expect(localStorage.getItem('search_history')).toBe('[{"value":"足尖鞋"},{"value":"舞裙"}]');
});

test('nobody sees what another member has searched', async () => {
  // Changes only the id in the state, without a request; no id means a visitor.
  const signIn = (id?: number) =>
    store.dispatch({ type: 'user/_self', payload: { ...store.getState().user.self, id } });
  await signIn(7);
  await store.dispatch({ type: 'search/add', payload: { value: '足尖鞋' } });
  expect(await history()).toEqual([{ value: '足尖鞋' }]);
  await signIn(8);
  expect(await history()).toBeNull();
  await signIn();
});

test('what a full phone did not take goes with the account, too', async () => {
  const full = jest.spyOn(keyValue, 'set').mockRejectedValue(new Error('no room'));
  await store.dispatch({ type: 'search/add', payload: { value: '护膝' } });
  expect(await history()).toContainEqual({ value: '护膝' });
  // Nobody is signed in here, so forgetting member 7 must also drop the visitor's history, even
  // the part held only in memory.
  await forgetMember(7);
  expect(await history()).toBeNull();
  full.mockRestore();
});

test('a cleared or unreadable history starts anew', async () => {
  await store.dispatch({ type: 'search/clear' });
  expect(await history()).toBeNull();
  localStorage.setItem('search_history', '{broken');
  expect(await history()).toBeNull();
  await store.dispatch({ type: 'search/add', payload: { value: '袜' } });
  expect(await history()).toEqual([{ value: '袜' }]);
  // Null, a bare text and a value that is no text are dropped one by one; the good entry survives.
  localStorage.setItem('search_history', '[null,"袜",{"value":7},{"value":"舞裙"}]');
  expect(await history()).toEqual([{ value: '舞裙' }]);
});
