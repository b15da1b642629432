/*
 * Builds the styles that every theme is laid over. `sharedTheme` turns a palette into the variants
 * that don't depend on which theme is drawn, and `baseTheme` adds the defaults and the button
 * sizes to them. `ThemeManager` merges a loaded theme into a copy, so a theme needs to name only
 * what differs: a Button `primary` with just a `borderRadius` keeps its background colour.
 */
import type { TextStyle } from 'react-native';
import { Colors, type Palette } from './colors';

/** Component name, then variant name, then style. A part of a component, as a button's label, is one level deeper. */
export interface Theme {
  /**
   * Nothing in the type tells a style from a deeper level, so a misspelt variant or part still
   * passes as a `Theme`.
   */
  [name: string]: Theme | TextStyle;
}

/** The variants that both themes draw alike, each from its own palette. */
export const sharedTheme = (colors: Palette) =>
  ({
    Text: {
      primary: { color: colors.primary },
      success: { color: colors.success },
      danger: { color: colors.danger },
      warning: { color: colors.warning },
      white: { color: '#FFFFFF' },
      dark: { color: '#000' },
      h1: { fontSize: 38, lineHeight: 46, color: '#000', fontWeight: '600' },
      h2: { fontSize: 30, lineHeight: 40, color: '#000', fontWeight: '600' },
      h3: { fontSize: 30, lineHeight: 32, color: '#000', fontWeight: '600' },
      h4: { fontSize: 20, lineHeight: 28, color: '#000', fontWeight: '600' },
      h5: { fontSize: 16, lineHeight: 24, color: '#000', fontWeight: '600' },
    },
    Button: {
      primary: { backgroundColor: colors.primary, borderColor: colors.primary },
      success: { backgroundColor: colors.success, borderColor: colors.success },
      danger: { backgroundColor: colors.danger, borderColor: colors.danger },
      warning: { backgroundColor: colors.warning, borderColor: colors.warning },
      disabled: {},
      bold: {},
      dashed: { borderStyle: 'dashed' },
      link: { borderWidth: 0 },
      fillOutline: { borderWidth: 1, borderColor: colors.primary, backgroundColor: colors.white },
      fillNone: { borderWidth: 0, backgroundColor: 'transparent' },
      round: { borderRadius: 100 },
      rectangular: { borderRadius: 0 },
      block: { flex: 1 },
      Text: {
        primary: { color: '#FFFFFF' },
        success: { color: '#FFFFFF' },
        danger: { color: '#FFFFFF' },
        warning: { color: '#FFFFFF' },
        mini: { fontSize: 12 },
        middle: { fontSize: 14 },
        link: { color: colors.primary },
        fillNone: { color: colors.primary },
        fillOutline: { color: colors.primary },
        bold: { fontWeight: 'bold' },
      },
    },
    Space: { vertical: { flexDirection: 'column' } },
    View: {
      row: { flexDirection: 'row' },
      middle: { alignItems: 'center' },
      center: { justifyContent: 'center' },
    },
    Mask: {
      default: { backgroundColor: 'rgba(0,0,0,0.5)' },
      thin: { backgroundColor: 'rgba(0,0,0,0.35)' },
      thick: { backgroundColor: 'rgba(0,0,0,0.75)' },
    },
    Modal: {},
    TextInput: {},
  }) satisfies Theme;

/**
 * Taken from the function's result, whose keys are still known because it is checked with
 * `satisfies`. Annotated as `Theme`, it would let any name through in the variant types below.
 */
type Variants = ReturnType<typeof sharedTheme>;
/**
 * `default` and `bold` are added by hand, as the shared Text has no such keys.
 */
export type TextVariant = 'default' | 'bold' | keyof Variants['Text'];
/**
 * `Text` is left out because it holds the styles of the label and is no variant. The sizes are
 * named here because the shared Button lacks them; a variant added to the shared Button joins by
 * itself.
 */
export type ButtonVariant =
  'default' | 'mini' | 'small' | 'middle' | 'large' | Exclude<keyof Variants['Button'], 'Text' | 'disabled'>;

/**
 * The colours are read once, when the module loads. What `ColorManager` loads later doesn't reach
 * these styles.
 */
const shared = sharedTheme(Colors);

/**
 * The spread is shallow, so `Text`, `Button` and the button's own `Text` each replace the shared
 * record whole. That is why each spreads its shared counterpart again; without that, variants such
 * as `primary` would be gone. The label sizes come from both places: mini 12 and middle 14 are
 * shared, small 13 and large 18 are added here.
 */
export const baseTheme: Theme = {
  ...shared,
  Text: { default: { color: '#000000', fontSize: 14 }, ...shared.Text },
  Button: {
    default: {
      borderWidth: 1,
      borderColor: Colors.border,
      backgroundColor: Colors.white,
      justifyContent: 'center',
      alignContent: 'center',
    },
    ...shared.Button,
    mini: { paddingHorizontal: 12, paddingVertical: 3, borderRadius: 5 },
    small: { paddingHorizontal: 12, paddingVertical: 3, borderRadius: 5 },
    middle: { paddingHorizontal: 12, paddingVertical: 7, borderRadius: 5 },
    large: { paddingHorizontal: 12, paddingVertical: 11, borderRadius: 5 },
    Text: {
      default: {},
      ...shared.Button.Text,
      small: { fontSize: 13 },
      large: { fontSize: 18 },
      disabled: { color: 'red' },
    },
  },
};
