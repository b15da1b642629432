/*
 * Checks with fake timers that focus moves late and that a newer move replaces a waiting one.
 */
import { AccessibilityInfo, type HostInstance } from 'react-native';
import { screenReader } from './screenReader.ts';

const view = (name: string) => ({ name }) as unknown as HostInstance;

test('on phones the member is led on only once the screen is drawn anew, and to what is open by then', () => {
  jest.useFakeTimers();
  const led = jest.fn();
  Object.assign(AccessibilityInfo, { sendAccessibilityEvent: led });
  const [button, menu, sheet] = [view('button'), view('menu'), view('sheet')];
  screenReader.pressed(button);
  const leaveMenu = screenReader.enter(menu);
  expect(led).not.toHaveBeenCalled();
  jest.runAllTimers();
  leaveMenu();
  // Comes before the timers run, so the way back to the button that leaveMenu queued is dropped
  // and the sheet gets the focus.
  const leaveSheet = screenReader.enter(sheet);
  jest.runAllTimers();
  leaveSheet();
  jest.runAllTimers();
  expect(led.mock.calls.map(([to]) => to)).toEqual([menu, sheet, button]);
});
