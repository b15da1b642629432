/*
 * Starts the location model with a stored place and with broken text. Both cases share one store,
 * so the second also shows that the provider's place replaces the 上海 left by the first.
 */
import { ensureAppStore } from '@/store/appStore';

const store = ensureAppStore();

test.each([
  ['a place chosen earlier', '{"city":"上海","latitude":31.2}', { city: '上海', latitude: 31.2 }],
  ['no readable place', '{broken', { city: '天津', latitude: 39.12 }],
])('the position at the start: %s', async (_, stored, expected) => {
  localStorage.setItem('location', stored);
  await store.dispatch({ type: 'location/init' });
  expect(store.getState().location).toMatchObject({ ...expected, gpsCurrent: { city: '天津' } });
});
