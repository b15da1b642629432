import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { isFields, ThemeManager } from './theme/ThemeManager';

type Fields = Record<string, unknown>;

/** A list of names goes one level deeper with each: `['Button', 'Text']` is a button's label. */
type ComponentName = string | readonly string[];

function variantsOf(component: ComponentName): Fields | undefined {
  let found: unknown = ThemeManager;
  for (const name of [component].flat()) found = isFields(found) ? found[name] : undefined;
  return isFields(found) ? found : undefined;
}

function chosen(variants: Fields, props: Fields): TextStyle | undefined {
  let style: TextStyle | undefined;
  for (const name in props) {
    const variant = props[name] === true && variants[name];
    if (isFields(variant)) style = { ...style, ...variant };
  }
  return style;
}

/** The merged style of the properties that are true and name a variant; nothing when none does. */
export function extractStyle(component: ComponentName, props: Fields): TextStyle | undefined {
  const variants = variantsOf(component);
  return variants ? chosen(variants, props) : {};
}

/** As `extractStyle`, with `style` laid over the variants. */
export function extractStyleCompose(
  component: ComponentName,
  props: Fields,
  style?: StyleProp<TextStyle>,
): TextStyle | undefined {
  const variants = extractStyle(component, props);
  return variants || style ? (StyleSheet.flatten([variants, style]) ?? undefined) : undefined;
}
