/** Runs in the page: waits until the screen has loaded, as far as it will. */
export async function settled() {
  const pause = (ms: number) => new Promise(done => setTimeout(done, ms));
  const look = () => document.body.textContent ?? '';
  for (let turn = 0, seen = ''; turn < 12; turn++, seen = look()) {
    await pause(150);
    if (seen === look() && seen !== '' && !document.querySelector('[role=progressbar]')) return;
  }
}

/**
 * Runs in the page: names what a keyboard or a screen reader would stumble over. A phone can keep a keyboard from single
 * controls, not from a whole part of a screen as a browser does.
 */
export function stumblingBlocks(onPhone: boolean): string[] {
  const CONTROLS =
    'a[href], button, input, textarea, select, [tabindex], [role=button], [role=link], [role=checkbox], [role=radio], [role=tab], [role=switch], [role=slider]';

  /** What a screen reader calls it. */
  function nameOf(node: Node): string {
    if (!(node instanceof Element)) return node.textContent ?? '';
    if (node.ariaHidden === 'true') return '';
    if (node.ariaLabel) return node.ariaLabel;
    if (node instanceof HTMLImageElement) return node.alt;
    if (node instanceof HTMLInputElement || node instanceof HTMLTextAreaElement) return node.placeholder;
    return [...node.childNodes].map(nameOf).join('').trim();
  }

  const seen = (element: Element) => {
    const { width, height } = element.getBoundingClientRect();
    return width > 0 && height > 0 && element.checkVisibility({ opacityProperty: true });
  };
  const faultOf = (control: HTMLElement) => {
    if (control.closest('[inert]') || !control.checkVisibility()) return '';
    const focusable = control.tabIndex >= 0;
    const isHidden = !!control.closest('[aria-hidden=true]');
    if (focusable && ((isHidden && !onPhone) || !seen(control))) return 'hidden, yet the keyboard gets there';
    return !isHidden && (focusable || control.role !== 'presentation') && !nameOf(control) ? 'no name' : '';
  };
  return [...document.querySelectorAll<HTMLElement>(CONTROLS)].flatMap(control => {
    const fault = faultOf(control);
    return fault
      ? [`${fault}: ${control.role ?? control.tagName} "${control.textContent?.slice(0, 30)}"`]
      : [];
  });
}
