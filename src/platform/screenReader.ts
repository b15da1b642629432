import { AccessibilityInfo, type HostInstance } from 'react-native';
import type { ScreenReader } from './screenReader.types';

let last: HostInstance | undefined;
let timer: ReturnType<typeof setTimeout>;

/** Once it can be reached: until it is drawn anew, a view that something lay over is still hidden. */
function lead(to: HostInstance | null | undefined): void {
  clearTimeout(timer);
  timer = setTimeout(() => to && AccessibilityInfo.sendAccessibilityEvent(to, 'focus'));
}

export const screenReader: ScreenReader = {
  // Queued, it is not lost to what the press itself makes the phone say.
  say: text => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true }),
  pressed(control) {
    last = control;
  },
  enter(view) {
    const from = last;
    lead(view);
    return () => lead(from);
  },
};
