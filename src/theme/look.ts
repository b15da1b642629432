import { createContext, use } from 'react';
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { looks } from '@/config/colors';
import { isDarkColor } from './ground';

export type Look = (typeof looks)['light'];

/** Whether the ground is dark. `ScreenFrame` says it to all that it holds. */
export const DarkGround = createContext(false);

/** On the ground that the studio has given a colour, else on that of the screen. */
export const useLook = (ground?: string): Look =>
  looks[isDarkColor(ground, use(DarkGround)) ? 'dark' : 'light'];

/** Styles for either ground: `const useStyles = lookStyles(look => ({ title: { color: look.ink } }))`. */
export function lookStyles<Styles extends Record<string, ViewStyle | TextStyle | ImageStyle>>(
  make: (look: Look) => Styles,
) {
  const made = new Map<boolean, Styles>();
  return function useStyles(): Styles {
    const dark = use(DarkGround);
    let styles = made.get(dark);
    if (!styles) {
      styles = StyleSheet.create(make(looks[dark ? 'dark' : 'light']));
      made.set(dark, styles);
    }
    return styles;
  };
}
