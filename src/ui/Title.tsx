/*
 * Draws headings through ScaleText, which also announces them as headers to screen readers; single
 * style props override the level's.
 */
import { Platform, StyleSheet, type TextStyle } from 'react-native';
import { ScaleText, type ScaleTextProps } from './ScaleText';

interface TitleProps
  extends ScaleTextProps,
    Pick<TextStyle, 'color' | 'textAlign' | 'lineHeight' | 'width' | 'fontWeight'> {
  /** 1 is the largest. */
  level?: 1 | 2 | 3 | 4 | 5 | 6;
}

export function Title({ level, color, textAlign, lineHeight, width, fontWeight, ...rest }: TitleProps) {
  // Levels begin at 1, so a truth test is enough here, unlike in Paragraph with its level 0.
  return (
    <ScaleText
      heading
      levelStyle={level && levels[level]}
      overrides={{ color, textAlign, lineHeight, width, fontWeight }}
      {...rest}
    />
  );
}

/**
 * Levels 5 and 6 don't take this in, and so set no colour of their own.
 */
const heading: TextStyle = { fontWeight: '500', color: '#000000' };

const levels = StyleSheet.create({
  1: { ...heading, fontSize: 26, lineHeight: 28 },
  2: { ...heading, fontSize: 26, lineHeight: 28 },
  3: { ...heading, fontSize: 20, lineHeight: Platform.OS === 'ios' ? 22 : 28 },
  4: { ...heading, fontSize: 18, lineHeight: 22 },
  5: { fontWeight: '500', fontSize: 16, lineHeight: 18 },
  6: { fontWeight: '500', fontSize: 14, lineHeight: 16 },
});
