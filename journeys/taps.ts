import type { Locator, Page } from 'playwright-core';

const PRESSED = 'a, button, [role=button], [role=link]';

declare global {
  /** When each button was last tapped. */
  var taps: WeakMap<Element, number>;
}

/** Runs in the page. */
export function rememberTaps() {
  globalThis.taps = new WeakMap();
  const remember = (event: Event) => {
    // The app notes the time when it has done what the tap asks for.
    setTimeout(() => {
      for (const one of event.composedPath()) if (one instanceof Element) taps.set(one, Date.now());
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
      const rest = await this.evaluate(
        (element, pressed) => {
          const last = taps.get(element.closest(pressed) ?? element);
          return last === undefined ? 0 : 420 - (Date.now() - last);
        },
        PRESSED,
        { timeout: options?.timeout },
      );
      if (rest > 0) await this.page().waitForTimeout(rest);
      await tap.call(this, options);
    };
  }
}
