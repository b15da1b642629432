import type { ScreenReader } from './screenReader.types';

const isLost = (focused: Element | null) =>
  !focused || focused === document.body || !!focused.closest('[inert]');

/** The focus of the keyboard is that of the screen reader. */
export const screenReader: ScreenReader = {
  say: () => undefined,
  pressed: () => undefined,
  enter(view) {
    const from = document.activeElement;
    if (view instanceof HTMLElement && !view.contains(from)) view.focus({ preventScroll: true });
    return () => {
      // What lay behind can be reached once it has been drawn anew; something else may have opened by then.
      setTimeout(() => {
        if (from instanceof HTMLElement && isLost(document.activeElement))
          from.focus({ preventScroll: true });
      });
    };
  },
};
