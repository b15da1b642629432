/*
 * Draws the hook on a small screen with the service mocked and the session answers held back, to
 * check that a late answer for the old store can't undo a new choice.
 */
import { act } from 'react';
import { Provider } from 'react-redux';
import { ensureAppStore } from '@/store/appStore';
import { draw } from '@/testing/draw';
import { appointmentService } from '../shared/api/service';
import { useTabData } from './useTabData';

jest.mock('../shared/api/service');

const answer = (list: object[]) =>
  Promise.resolve({ code: 0, msg: '', result: { list, total: list.length } });

test('a store stays chosen though the answer for the one before comes first', async () => {
  const stores = ['jingan', 'xuhui'].map(storeKey => ({ storeKey, timeZone: 'Asia/Shanghai' }));
  const service = jest.mocked(appointmentService);
  service.storeOptions.mockImplementation(() => answer(stores) as never);
  service.courseList.mockImplementation(() => answer([]) as never);
  // Each call of `sessionList` adds a function here that delivers its answer when the test calls
  // it.
  const answers: (() => void)[] = [];
  service.sessionList.mockImplementation(
    () => new Promise(done => answers.push(() => void answer([]).then(done as never))),
  );

  // Keeps the result of each render, so that the test can call the actions of the latest one.
  const shown: ReturnType<typeof useTabData>[] = [];
  function Screen() {
    const tab = useTabData({
      inView: true,
      loggedIn: false,
      routeStoreId: 'jingan',
      date: '',
      week: false,
    });
    shown.push(tab);
    return tab.storeId;
  }
  const screen = draw(
    <Provider store={ensureAppStore() as never}>
      <Screen />
    </Provider>,
  );
  // Real timers: 300 ms outlast the 160 ms pause before a load starts, so the first schedule
  // request is now waiting.
  await act(() => new Promise(done => setTimeout(done, 300)));
  expect([screen.text(), answers.length]).toEqual(['jingan', 1]);

  // A slow phone has not drawn the choice yet when the answer is there.
  await act(async () => {
    // Choice and answer fall into one `act`, before the screen is drawn again. The 50 ms after
    // them are shorter than the pause, so no new load has yet replaced the old one; the choice
    // itself has to cancel it.
    shown.at(-1)?.selectStore({ storeKey: 'xuhui' });
    answers[0]?.();
    await new Promise(done => setTimeout(done, 50));
  });
  expect(screen.text()).toBe('xuhui');
});
