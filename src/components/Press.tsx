import { NavigationContext } from '@react-navigation/native';
import { type ComponentProps, use, useRef, useState } from 'react';
import {
  type Insets,
  type LayoutChangeEvent,
  Platform,
  Pressable,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { txOptional } from '@/i18n/tx';
import { isSlip } from './slip';
import { Swiped } from './swiped';

export interface PressProps extends Omit<ComponentProps<typeof Pressable>, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** Laid over `style` while held down. */
  pressedStyle?: StyleProp<ViewStyle>;
  /**
   * Whether each of several quick taps counts, as on a stepper, a digit or a heart. By default only where the role
   * says that a tap changes what is shown here (a tab, a switch): buttons and links take the second tap for a slip.
   */
  repeats?: boolean;
}

const TOUCH_SIZE = 44;
const dimmed = { opacity: 0.6 };

/**
 * Whatever can be pressed: a button unless it says otherwise. It shows that it is held, can be hit where it is small,
 * and does nothing on a screen that has been left.
 */
export function Press(props: PressProps) {
  const { style, pressedStyle = dimmed, repeats, onPress, onLayout, hitSlop, ...rest } = props;
  const navigation = use(NavigationContext);
  const swiped = use(Swiped);
  const role = rest.role ?? rest.accessibilityRole ?? 'button';
  const eachCounts = repeats ?? (role !== 'button' && role !== 'link');
  const last = useRef(0);
  const [slop, setSlop] = useState<Insets>();

  function measure(event: LayoutChangeEvent) {
    const { width, height } = event.nativeEvent.layout;
    const [x, y] = [width, height].map(size => Math.max(0, (TOUCH_SIZE - size) / 2));
    if (x || y) setSlop({ left: x, right: x, top: y, bottom: y });
    onLayout?.(event);
  }

  return (
    <Pressable
      accessibilityRole={rest.role ? undefined : 'button'}
      {...rest}
      accessibilityLabel={txOptional(rest.accessibilityLabel)}
      hitSlop={hitSlop ?? slop}
      // Browsers know no touch area beyond the element.
      onLayout={hitSlop !== undefined || Platform.OS === 'web' ? onLayout : measure}
      onPress={
        onPress &&
        (event => {
          if (navigation?.isFocused() === false || swiped?.current) return;
          if (!eachCounts && isSlip(last.current)) return;
          onPress(event);
          last.current = Date.now();
        })
      }
      style={({ pressed }) => [style, pressed && pressedStyle]}
    />
  );
}
