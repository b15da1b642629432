import { act, type ReactNode } from 'react';
import { createRoot } from 'react-dom/client';

declare global {
  var IS_REACT_ACT_ENVIRONMENT: boolean;
}
globalThis.IS_REACT_ACT_ENVIRONMENT = true;

// jsdom lays nothing out.
globalThis.ResizeObserver ??= class {
  observe() {}
  unobserve() {}
  disconnect() {}
};

/** Draws an element as the browser does and offers what a member can do with it. */
export function draw(element: ReactNode) {
  const container = document.createElement('div');
  document.body.replaceChildren(container);
  const root = createRoot(container);
  const update = (next: ReactNode) => act(() => root.render(next));
  update(element);

  const found = (wanted: string) => {
    const all = [...document.body.querySelectorAll<HTMLElement>('*')];
    const element =
      all.find(one => one.ariaLabel === wanted || one.getAttribute('aria-label') === wanted) ??
      all.find(one => one.children.length === 0 && one.textContent === wanted);
    if (!element) throw new Error(`"${wanted}" is not among: ${document.body.textContent}`);
    return element;
  };
  return {
    text: () => document.body.textContent,
    /** The element of that label or, failing that, of that very text. */
    find: found,
    press: (wanted: string) => act(async () => found(wanted).click()),
    update,
  };
}
