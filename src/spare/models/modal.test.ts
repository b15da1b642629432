/*
 * Asks for the pop-up three times: as a visitor, as a member whose order counts fail to load, and
 * with a failing list.
 */
import { Dimensions } from 'react-native';
import { ensureAppStore } from '@/store/appStore';
import { control } from '../../../studio/control';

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
  // Two calls for three dispatches, because a list that fails leaves the callback uncalled. The
  // factor 0.8 is a width ratio of 80 percent.
  expect(callback.mock.calls).toEqual([
    [{ visible: true, data: { img: expect.any(String), width: Dimensions.get('window').width * 0.8, link } }],
    [{ visible: false, data: null }],
  ]);
});
