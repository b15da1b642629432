/*
 * Sets body text in one of five sizes, passing the level's style and the caller's single style
 * props on to ScaleText, which skips empty ones.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { ScaleText, type ScaleTextProps } from './ScaleText';

interface ParagraphProps
  extends ScaleTextProps,
    Pick<TextStyle, 'color' | 'lineHeight' | 'textAlign' | 'width' | 'height'> {
  /** 0 is the smallest; without a level only the caller's style counts. */
  level?: 0 | 1 | 2 | 3 | 4;
}

export function Paragraph({ level, color, lineHeight, textAlign, width, height, ...rest }: ParagraphProps) {
  // Level 0 is a real level, so the test is for undefined: a plain truth test would lose its
  // 10-point style.
  return (
    <ScaleText
      levelStyle={level === undefined ? undefined : levels[level]}
      overrides={{ color, lineHeight, textAlign, width, height }}
      {...rest}
    />
  );
}

const color = '#4F4F4F';

const levels = StyleSheet.create({
  0: { color, fontSize: 10, lineHeight: 14 },
  1: { color, fontSize: 12, lineHeight: 16, fontWeight: '400' },
  2: { color, fontSize: 14, lineHeight: 16 },
  3: { color, fontSize: 16, lineHeight: 18 },
  4: { color, fontSize: 18, lineHeight: 22 },
});
