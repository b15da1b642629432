import type { Locator, Page } from 'playwright-core';

const PRESSED = 'a, button, [role=button], [role=link]';

declare global {
  /** When each button was last tapped, and when any was. */
  var taps: { each: WeakMap<Element, number>; last: number };
}

/** Runs in the page. */
export function rememberTaps() {
  globalThis.taps = { each: new WeakMap(), last: 0 };
  const remember = (event: Event) => {
    const path = event.composedPath();
    // The app notes the time when it has done what the tap asks for.
    setTimeout(() => {
      taps.last = Date.now();
      for (const one of path) if (one instanceof Element) taps.each.set(one, taps.last);
    });
  };
  addEventListener('click', remember, true);
}

let careful = false;

/**
 * The app takes a second tap on the same button within 400 ms for a slip. Journeys are faster than a member's finger:
 * `click` waits until a tap counts. Several at once are `dblclick` or `clickCount`.
 */
export function tapWithCare(page: Page) {
  if (careful) return;
  careful = true;
  const locators: Pick<Locator, 'click' | 'dblclick'> = Object.getPrototypeOf(page.locator('html'));
  for (const name of ['click', 'dblclick'] as const) {
    const tap = locators[name];
    locators[name] = async function (this: Locator, options) {
      // Of several the last may still be on its way, while that of a covered screen is there.
      const shown = this.filter({ visible: true });
      const rest = await shown.evaluate(
        (element, pressed) => {
          const button = element.closest(pressed) ?? element;
          // Two quick taps go back once, though they meet the arrows of two screens, and choose one of a row that moves.
          const counted = button.getAttribute('aria-label') === '返回' || element.closest('[role=tab]');
          return (counted ? taps.last : (taps.each.get(button) ?? 0)) + 420 - Date.now();
        },
        PRESSED,
        { timeout: options?.timeout },
      );
      if (rest > 0) await this.page().waitForTimeout(rest);
      await tap.call(shown, options);
    };
  }
}
