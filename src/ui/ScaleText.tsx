import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/Text';

export interface ScaleTextProps {
  children?: ReactNode;
  style?: StyleProp<TextStyle>;
  /** Without it, or with 0, all lines show. */
  numberOfLines?: number;
}

interface Props extends ScaleTextProps {
  heading?: boolean;
  levelStyle: TextStyle | undefined;
  /** What a caller sets beside the level; an empty value or 0 leaves the level's own. */
  overrides: TextStyle;
}

/** A text of the type scale: its level, then the overrides, then the caller's style. */
export function ScaleText({ heading, levelStyle, overrides, style, numberOfLines = 0, children }: Props) {
  const given = Object.fromEntries(Object.entries(overrides).filter(([, value]) => value));
  return (
    <Text
      accessibilityRole={heading ? 'header' : undefined}
      style={[levelStyle, given, style]}
      numberOfLines={numberOfLines}
    >
      {children}
    </Text>
  );
}
