/*
 * Lays a caller's style and a few chosen attributes on an element that is already made, by cloning
 * it; other props are dropped.
 */
import { cloneElement, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

export interface NativeProps {
  style?: StyleProp<TextStyle>;
  tabIndex?: 0 | -1;
}

/** The element with the `style`, `tabIndex`, data- and aria- properties of `props`. */
export function withNativeProps<Element extends ReactElement<NativeProps>>(
  props: NativeProps,
  element: Element,
) {
  // An undefined `tabIndex` is left out, since cloning would put it over the element's own.
  const passed = Object.entries(props).filter(
    ([name, value]) => /^(data|aria)-/.test(name) || (name === 'tabIndex' && value !== undefined),
  );
  // The caller's style comes second and wins where both set the same field.
  return cloneElement<NativeProps>(element, {
    ...Object.fromEntries(passed),
    style: StyleSheet.flatten([element.props.style, props.style]),
  });
}
