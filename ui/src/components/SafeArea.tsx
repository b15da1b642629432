/*
 * Draws an empty strip whose height comes from padding alone.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type NativeProps, withNativeProps } from './withNativeProps';

interface SafeAreaProps extends NativeProps {
  /**
   * Without it both paddings are 0 and the strip adds no height; with "bottom" and an inset of 34
   * it is 34 high.
   */
  position?: 'top' | 'bottom';
}

/** As high as what the device covers on that side. */
export function SafeArea(props: SafeAreaProps) {
  // Needs a SafeAreaProvider above it in the tree.
  const { top, bottom } = useSafeAreaInsets();
  return withNativeProps(
    props,
    <View
      style={{
        width: '100%',
        paddingTop: props.position === 'top' ? top : 0,
        paddingBottom: props.position === 'bottom' ? bottom : 0,
      }}
    />,
  );
}
