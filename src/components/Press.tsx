import { NavigationContext } from '@react-navigation/native';
import { type ComponentProps, use, useState } from 'react';
import {
  type HostInstance,
  type Insets,
  type LayoutChangeEvent,
  Platform,
  Pressable,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { txOptional } from '@/i18n/tx';
import { screenReader } from '@/platform/screenReader';
import { pressByKey } from './pressByKey';
import { Taps } from './slip';
import { SwipedRow } from './swipedRow';

export interface PressProps extends Omit<ComponentProps<typeof Pressable>, 'style'> {
  style?: StyleProp<ViewStyle>;
  /** Laid over `style` while held down. */
  pressedStyle?: StyleProp<ViewStyle>;
  /**
   * Whether each of several quick taps counts, as on a stepper, a digit or a heart. By default only where the role
   * says that a tap changes what is shown here (a tab, a switch): buttons and links take the second tap for a slip.
   */
  repeats?: boolean;
  /** Of a button that stays pressed until the next press. */
  'aria-pressed'?: boolean;
}

const TOUCH_SIZE = 44;
const dimmed = { opacity: 0.6 };
const inBrowser = Platform.OS === 'web';

const isLeading = (role: unknown) => role === undefined || role === 'button' || role === 'link';

/** For fingers alone, as beside a dialog that has a button to close it. */
const unsaid = inBrowser && ({ role: 'none', tabIndex: -1 } as const);

/** Of buttons and links a browser knows the pressed and the current one, which phones both call selected. */
function stateOf({
  role,
  accessibilityRole,
  'aria-pressed': pressed,
  'aria-selected': selected,
}: PressProps) {
  if (!inBrowser || !isLeading(role ?? accessibilityRole)) return { 'aria-selected': selected ?? pressed };
  return { 'aria-selected': undefined, 'aria-current': selected, 'aria-pressed': pressed };
}

/**
 * Whatever can be pressed: a button unless it says otherwise. It shows that it is held, can be hit where it is small,
 * and does nothing on a screen that has been left.
 */
export function Press(props: PressProps) {
  const { style, pressedStyle = dimmed, repeats, onPress, onLayout, hitSlop, ...rest } = props;
  const navigation = use(NavigationContext);
  const row = use(SwipedRow);
  const role = rest.role ?? rest.accessibilityRole;
  const eachCounts = repeats ?? !isLeading(role);
  const key = role === 'link' ? 'Enter' : ' ';
  const [taps] = useState(() => new Taps());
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
      {...(!eachCounts && row?.offers)}
      {...rest}
      {...stateOf(rest)}
      {...(inBrowser && role && role !== 'button' && { onKeyDown: pressByKey(key, rest.onKeyDown) })}
      {...(rest.accessible === false && unsaid)}
      accessibilityLabel={txOptional(rest.accessibilityLabel)}
      hitSlop={hitSlop ?? slop}
      // Browsers know no touch area beyond the element.
      onLayout={hitSlop !== undefined || inBrowser ? onLayout : measure}
      onPress={
        onPress &&
        (event => {
          if (navigation?.isFocused() === false || row?.aside.current) return;
          if (!eachCounts && taps.isSlip()) return;
          screenReader.pressed(event.currentTarget as HostInstance);
          onPress(event);
          taps.count();
        })
      }
      style={({ pressed }) => [style, pressed && pressedStyle]}
    />
  );
}
