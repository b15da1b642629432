/*
 * Sets its children side by side with gaps between them, with short props for common flex
 * settings.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { extractStyleCompose } from './extractStyle';

interface SpaceProps {
  /** Between neighbours; a pair holds that between columns and that between rows. */
  gap?: number | readonly [number, number];
  vertical?: boolean;
  wrap?: boolean;
  center?: boolean;
  spaceBetween?: boolean;
  flex?: number;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

export function Space({ style, children, ...props }: SpaceProps) {
  const { gap = 8, wrap, center, spaceBetween, flex } = props;
  // A number serves for both directions; [12, 4] leaves 12 between columns and 4 between rows. The
  // gaps come after `style` in the list below, so they win over gaps set there.
  const [columnGap, rowGap] = typeof gap === 'number' ? [gap, gap] : gap;
  return (
    <View
      style={[
        { flexDirection: 'row' },
        extractStyleCompose('Space', props, style),
        { columnGap, rowGap },
        wrap && { flexWrap: 'wrap' },
        center && { alignItems: 'center' },
        spaceBetween && { justifyContent: 'space-between' },
        !!flex && { flex },
      ]}
    >
      {children}
    </View>
  );
}
