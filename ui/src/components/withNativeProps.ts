import { cloneElement, type ReactElement } from 'react';
import type { TextStyle } from 'react-native';

interface NativeProps {
  style?: TextStyle;
  tabIndex?: 0 | -1;
}

/** The element with the `style`, `tabIndex`, data- and aria- properties of `props`. */
export function withNativeProps<Element extends ReactElement<NativeProps>>(
  props: NativeProps & Record<string, unknown>,
  element: Element,
) {
  const passed = Object.entries(props).filter(
    ([name, value]) => /^(data|aria)-/.test(name) || (name === 'tabIndex' && value !== undefined),
  );
  return cloneElement<NativeProps>(element, {
    ...Object.fromEntries(passed),
    style: { ...element.props.style, ...props.style },
  });
}
