import type { Props } from './node.ts';

/** What phones call by another name than browsers. */
const ROLES: Record<string, string> = {
  adjustable: 'slider',
  header: 'heading',
  image: 'img',
  imagebutton: 'button',
  search: 'searchbox',
  togglebutton: 'button',
  text: '',
  none: '',
  keyboardkey: 'button',
  summary: 'region',
};

const STATES = ['disabled', 'checked', 'busy', 'expanded', 'selected'] as const;

const given = (value: unknown) => (value === undefined || value === null ? undefined : String(value));

/** Android and iPhones are told so in different words. */
const isHidden = ({ importantForAccessibility, accessibilityElementsHidden }: Props) =>
  accessibilityElementsHidden === true || importantForAccessibility === 'no-hide-descendants';

/** What a screen reader is told of a view, as a page says it. */
export function accessOf(props: Props): Record<string, string | undefined> {
  const named: string = props.role ?? props.accessibilityRole ?? '';
  const role = props.accessible === false && props.onClick ? '' : (ROLES[named] ?? named);
  const state = props.accessibilityState ?? {};
  const value = props.accessibilityValue ?? {};
  const told: Record<string, string | undefined> = {
    role: role || undefined,
    'aria-label': given(props.accessibilityLabel),
    'aria-live': props.accessibilityLiveRegion === 'none' ? undefined : props.accessibilityLiveRegion,
    'aria-hidden': isHidden(props) ? 'true' : undefined,
    'aria-valuemin': given(value.min),
    'aria-valuemax': given(value.max),
    'aria-valuenow': given(value.now),
    'aria-valuetext': given(value.text),
    tabindex: props.focusable ? '0' : undefined,
    id: given(props.nativeID),
    'data-testid': given(props.testID),
    'data-touch': props.pointerEvents === 'auto' ? undefined : props.pointerEvents,
  };
  for (const name of STATES) told[`aria-${name}`] = given(state[name] ?? props[`aria-${name}`]);
  if (role === 'button' || role === 'link') {
    // Phones know one state for the button that stays pressed and for the current one.
    told['aria-current'] = told['aria-pressed'] = told['aria-selected'];
    told['aria-selected'] = undefined;
  }
  return told;
}

export function setAttributes(
  element: Element,
  before: Record<string, unknown>,
  now: Record<string, unknown>,
) {
  for (const name in { ...before, ...now }) {
    if (before[name] === now[name]) continue;
    if (now[name] === undefined) element.removeAttribute(name);
    else element.setAttribute(name, String(now[name]));
  }
}
