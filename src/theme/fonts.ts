import {
  PixelRatio,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
} from 'react-native';

// A browser without the font would fall back to a serif one.
const family = (name: string) => (Platform.OS === 'web' ? `${name}, System` : name);

/** How many times as large as drawn a text may grow, as the member sets it on the phone. */
export const MAX_TEXT_SCALE = 1.3;

/** How many times as large as drawn texts are now. */
export const useTextScale = (): number => Math.min(useWindowDimensions().fontScale, MAX_TEXT_SCALE);

/** Android lets the lines of a text grow on where its letters may not: this keeps them together. */
export function withItsLines(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  const excess = Platform.OS === 'android' ? PixelRatio.getFontScale() / MAX_TEXT_SCALE : 1;
  const lineHeight = excess > 1 && StyleSheet.flatten(style)?.lineHeight;
  return lineHeight ? [style, { lineHeight: lineHeight / excess }] : style;
}

export const fonts = { regular: family('PingFangSC-Regular'), medium: family('PingFangSC-Medium') };
