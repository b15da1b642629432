/*
 * Drives the home pop-up and the starting position through the app's store, with the studio giving
 * the answers. The pop-up's steps build on each other, from a visitor to a signed-in member with
 * failing requests, so their order matters.
 */
import { ensureAppStore } from '@/store/appStore';
import { windowWidth } from '@/utils/windowSize';
import { control } from '../../studio/control';

const studio = process.env.STUDIO_WORLD ?? '';
const store = ensureAppStore();

test('the home pop-up is for visitors, and for members who have completed an order', async () => {
  const callback = jest.fn();
  await store.dispatch({ type: 'modal/sign10001', callback });
  await store.dispatch({ type: 'user/_login', payload: true });
  await control(studio, { fault: { path: 'order/stateNum', code: 1 } });
  await store.dispatch({ type: 'modal/sign10001', callback });
  await control(studio, { fault: { path: 'modal/list', code: 1 } });
  await store.dispatch({ type: 'modal/sign10001', callback });
  const link = { action: 'page', param: { id: 12 } };
  // Three dispatches, but only two callbacks.
  expect(callback.mock.calls).toEqual([
    [{ visible: true, data: { img: expect.any(String), width: windowWidth * 0.8, link } }],
    [{ visible: false, data: null }],
  ]);
});

// A stored place is taken over; text that cannot be parsed gives way to the position found, 天津.
test.each([
  ['a place chosen earlier', '{"city":"上海","latitude":31.2}', { city: '上海', latitude: 31.2 }],
  ['no readable place', '{broken', { city: '天津', latitude: 39.12 }],
])('the position at the start: %s', async (_, stored, expected) => {
  localStorage.setItem('location', stored);
  await store.dispatch({ type: 'location/init' });
  // `gpsCurrent` is 天津 in both cases, so a chosen place does not hide the position found.
  expect(store.getState().location).toMatchObject({ ...expected, gpsCurrent: { city: '天津' } });
});
