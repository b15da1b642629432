/*
 * Fades a window-sized layer in and out with `visible`: a dimming surface at the back, the
 * children drawn over it. The surface hands its presses to `onMaskPress`, but nothing here changes
 * `visible`, so that is up to the owner. Hidden children stay mounted.
 */
import type { ComponentRef, ReactNode, Ref } from 'react';
import { Animated, type StyleProp, useWindowDimensions, type View, type ViewStyle } from 'react-native';
import { extractStyle } from '../extractStyle';
import { outOfReach } from '../outOfReach';
import { TouchableOpacity } from '../TouchableOpacity';
import { useMoving } from '../useMoving';

export interface MaskProps {
  ref?: Ref<ComponentRef<typeof View>>;
  visible?: boolean;
  default?: boolean;
  thin?: boolean;
  thick?: boolean;
  transparent?: boolean;
  onMaskPress?: () => void;
  /** Of what dims the window; `maskStyle` is that of the whole layer. */
  style?: StyleProp<ViewStyle>;
  maskStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Dims the window below its children. It takes presses only once it is fully there. */
export function Mask(props: MaskProps) {
  const { ref, visible = true, transparent, onMaskPress, style, maskStyle, children } = props;
  const { width, height } = useWindowDimensions();
  // When `visible` turns true the target is 1 while the value last reached is still 0, so `there`
  // is false until the fade has ended.
  const { value: opacity, there } = useMoving(visible ? 1 : 0);
  // Stands last in the surface's style list, so neither a theme variant nor `style` can resize it.
  // On the layer `maskStyle` comes after it and can.
  const size: ViewStyle = { position: 'absolute', top: 0, left: 0, width, height };
  return (
    <Animated.View
      ref={ref}
      {...outOfReach(!visible)}
      pointerEvents={visible && there ? 'auto' : 'none'}
      style={[size, { opacity }, maskStyle]}
    >
      <TouchableOpacity
        activeOpacity={1}
        accessible={false}
        focusable={false}
        onPress={onMaskPress}
        style={[
          { backgroundColor: 'rgba(0,0,0,0.5)' },
          extractStyle('Mask', { default: true, ...props }),
          transparent && { backgroundColor: 'transparent' },
          style,
          size,
        ]}
      />
      {children}
    </Animated.View>
  );
}
