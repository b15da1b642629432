/*
 * Lays out its children in a flex box and accepts short words for how to justify and align them.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

/** Other words are the toolkit's own. */
const words = {
  start: 'flex-start',
  end: 'flex-end',
  between: 'space-between',
  around: 'space-around',
} as const;

interface FlexProps {
  direction?: ViewStyle['flexDirection'];
  wrap?: ViewStyle['flexWrap'];
  /**
   * A word missing from `words` goes through unchanged: "between" becomes "space-between", while
   * "center" stays "center".
   */
  justify?: keyof typeof words | 'stretch' | ViewStyle['justifyContent'];
  align?: keyof typeof words | ViewStyle['alignItems'];
  flex?: number;
  /**
   * Applied after `style`, so it wins over a `gap` set there, even with its default of 0.
   */
  gap?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export const Flex = ({
  direction = 'row',
  wrap = 'nowrap',
  justify = 'start',
  align = 'center',
  flex,
  gap = 0,
  style,
  children,
}: FlexProps) => (
  <View
    style={[
      {
        flexDirection: direction,
        flexWrap: wrap,
        justifyContent: (words[justify as keyof typeof words] ?? justify) as ViewStyle['justifyContent'],
        alignItems: (words[align as keyof typeof words] ?? align) as ViewStyle['alignItems'],
        flex,
      },
      style,
      { gap },
    ]}
  >
    {children}
  </View>
);
