/*
 * Places a mask and a sheet in the default portal host, the sheet second so that it lies over the
 * mask. Both follow the same `visible`, which the owner holds: a press on the mask only calls
 * `onMaskPress`. The children stay mounted while the sheet is hidden.
 */
import type { ReactNode } from 'react';
import { Animated, useWindowDimensions, type ViewStyle } from 'react-native';
import { outOfReach } from '../outOfReach';
import { useMoving } from '../useMoving';
import { Mask } from './Mask';
import { Portal } from './Portal';

interface PopupProps {
  /** The side of the window that the sheet is held against. It always rises from below. */
  position?: 'bottom' | 'top' | 'left' | 'right';
  visible?: boolean;
  maskTransparent?: boolean;
  onMaskPress?: () => void;
  maskStyle?: ViewStyle;
  /**
   * Laid over the sheet's own place and look, but under the moving opacity and transform, which it
   * can't replace.
   */
  bodyStyle?: ViewStyle;
  /** Text fields are those of this package: in others the pinyin breaks off. */
  children?: ReactNode;
}

export const Popup = (props: PopupProps) => (
  <Portal>
    <Mask
      visible={props.visible ?? false}
      transparent={props.maskTransparent}
      onMaskPress={props.onMaskPress}
      style={props.maskStyle}
    />
    <Sheet {...props} />
  </Portal>
);

/**
 * Unlike the mask, the sheet takes presses as soon as `visible` is true, even while it is still
 * moving.
 */
function Sheet({ position = 'bottom', visible = false, bodyStyle, children }: PopupProps) {
  const { width, height } = useWindowDimensions();
  const { value: opacity } = useMoving(visible ? 1 : 0);
  // A hidden sheet rests one window height lower, 800 down in a window of 800.
  const { value: translateY } = useMoving(visible ? 0 : height);
  // Held left or right, the sheet gets the full height and its content sets the width; held at the
  // top or bottom it is the other way round.
  const upright = position === 'left' || position === 'right';
  return (
    <Animated.View
      {...outOfReach(!visible)}
      pointerEvents={visible ? 'auto' : 'none'}
      style={[
        {
          position: 'absolute',
          backgroundColor: '#FFFFFF',
          borderTopLeftRadius: 15,
          borderTopRightRadius: 16,
        },
        upright ? { top: 0, height } : { left: 0, width },
        { [position]: 0 },
        bodyStyle,
        { opacity, transform: [{ translateY }] },
      ]}
    >
      {children}
    </Animated.View>
  );
}
