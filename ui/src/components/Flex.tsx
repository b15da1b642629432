import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

const words = {
  start: 'flex-start',
  end: 'flex-end',
  between: 'space-between',
  around: 'space-around',
} as const;

interface FlexProps {
  direction?: ViewStyle['flexDirection'];
  wrap?: ViewStyle['flexWrap'];
  justify?: keyof typeof words | 'center';
  align?: 'start' | 'end' | 'center' | 'stretch' | 'baseline';
  flex?: number;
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
        justifyContent: justify === 'center' ? justify : words[justify],
        alignItems: align === 'start' || align === 'end' ? words[align] : align,
        flex,
      },
      style,
      { gap },
    ]}
  >
    {children}
  </View>
);
