/*
 * Draws a component with the hook and plays the part of the phone: `mockTell` is the listener that
 * the hook has subscribed, `clock` sets `Date.now`, and `mockConnected` is what the reachability
 * check answers. The calls of `away` build on each other, and each returns the sum of callbacks so
 * far, not those it has added.
 */
import { draw } from '@/testing/draw';
import { useForegroundReturn } from './useForegroundReturn';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
let mockTell: (active: boolean) => void;
let mockConnected = true;
jest.mock('@/platform/appState', () => ({
  appState: {
    subscribe: (listener: (active: boolean) => void) => {
      mockTell = listener;
      return () => undefined;
    },
  },
}));
jest.mock('@/platform/reachability', () => ({
  reachability: { fetch: async () => ({ connected: mockConnected }) },
}));

test('a page comes anew when the member was away for more than two minutes and is connected', async () => {
  const onReturn = jest.fn();
  const Page = () => {
    useForegroundReturn(onReturn);
    return null;
  };
  const clock = jest.spyOn(Date, 'now').mockReturnValue(0);
  draw(<Page />);
  /** The phone tells first that the app is inactive, then that it is in the background. */
  const away = async (from: number, to: number) => {
    clock.mockReturnValue(from * 1000);
    mockTell(false);
    mockTell(false);
    clock.mockReturnValue(to * 1000);
    mockTell(true);
    // Lets the `then` behind `fetch` run before the calls are counted.
    await Promise.resolve();
    return onReturn.mock.calls.length;
  };
  // The limit itself is not enough: 1120 - 120 is 1000, no more than the stamp of 1000, while 2121
  // - 120 is 2001 and exceeds 2000.
  expect(await away(1000, 1120)).toBe(0);
  expect(await away(2000, 2121)).toBe(1);
  expect(await away(3000, 3010)).toBe(1);
  mockConnected = false;
  expect(await away(4000, 9000)).toBe(1);
});
