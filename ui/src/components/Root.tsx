/*
 * Frames a page in a View no wider and at least as high as the window, following the window's size
 * as it changes; `style` comes last and may override this.
 */
import type { ReactNode } from 'react';
import { useWindowDimensions, View, type ViewStyle } from 'react-native';

interface RootProps {
  /** The page that it frames, as part of its identifier. */
  path?: string;
  style?: ViewStyle;
  children?: ReactNode;
}

export function Root({ path = '', style, children }: RootProps) {
  const { width, height } = useWindowDimensions();
  return (
    <View
      nativeID={`ui-weapp-root-${path}`}
      style={[{ flex: 1, overflow: 'hidden', maxWidth: width, minHeight: height }, style]}
    >
      {children}
    </View>
  );
}
