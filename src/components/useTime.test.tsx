import { act } from 'react';
import { draw } from '@/testing/draw';
import { useTime } from './useTime';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with `mock`.
 */
let mockReturn: (active: boolean) => void;
jest.mock('@/platform/appState', () => ({
  appState: {
    subscribe: (listener: (active: boolean) => void) => {
      mockReturn = listener;
      return () => undefined;
    },
  },
}));

const at = (time: string) => new Date(`2026-03-05T${time}`);

afterEach(() => jest.useRealTimers());

test('what hangs on the time is drawn again when it changes, each minute or on return', () => {
  jest.useFakeTimers({ now: at('09:58:30') });
  let drawn = 0;
  function Hour() {
    drawn++;
    return useTime(now => new Date(now).getHours());
  }
  const screen = draw(<Hour />);
  // It is 09:59:59 now. The tick at 09:59:01 told 9 again, so nothing was drawn.
  act(() => jest.advanceTimersByTime(89_000));
  expect([screen.text(), drawn]).toEqual(['9', 1]);
  // Reaches 10:00:01, when the next tick comes: one second into the minute.
  act(() => jest.advanceTimersByTime(2000));
  expect([screen.text(), drawn]).toEqual(['10', 2]);

  // Timers rest while the app is away.
  jest.setSystemTime(at('23:10:00'));
  act(() => mockReturn(true));
  expect(screen.text()).toBe('23');
  screen.update(null);
  // With its last watcher gone, the clock must leave no timer behind.
  expect(jest.getTimerCount()).toBe(0);
});
