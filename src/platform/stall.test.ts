/*
 * A jump of the clock must earn one more read timeout, and silence after that must abort the
 * signal.
 */
import { stallSignal } from './stall';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('what stays silent is given up, but not for the time that the phone slept', () => {
  const { signal, heard } = stallSignal({ connectTimeout: 10, readTimeout: 60_000 });
  heard();
  // This moves the clock but fires no timer, so the 60-second timer later finds itself 600 seconds
  // late and waits anew.
  jest.setSystemTime(Date.now() + 600_000);
  jest.advanceTimersByTime(60_000);
  expect(signal.aborted).toBe(false);
  jest.advanceTimersByTime(60_000);
  expect(signal.aborted).toBe(true);
});
