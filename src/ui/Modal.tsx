/*
 * Draws dialogs and bottom sheets that animate in and out. `Modal` decides whether anything is
 * mounted, `Overlay` looks after focus and the back button, and `Panel` runs the animation. When
 * `visible` turns false, `Overlay` lets go at once while `Panel` plays backwards, and a timer of
 * the same length then unmounts both.
 */
import { type ReactNode, useEffect, useState } from 'react';
import {
  type Role,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useBottomSpace } from '@/components/useBottomSpace';
import { antdTheme } from '@/config/antdTheme';
import { colors } from '@/config/colors';
import { Overlay } from './Overlay';

interface ModalProps {
  visible: boolean;
  title?: string;
  /** What a screen reader calls it, where no title is drawn. */
  label?: string;
  role?: Role;
  /** Slides up from below, as wide as the screen. */
  popup?: boolean;
  /** A press beside it closes it. */
  maskClosable?: boolean;
  /**
   * Only a request: the modal stays until the owner sets `visible` to false.
   */
  onClose?: () => void;
  /** The phone's back button; by default it closes too. */
  onRequestClose?: () => void;
  style?: StyleProp<ViewStyle>;
  bodyStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Milliseconds, shared by the animation and the timer that unmounts. A shorter timer would cut the
 * way out short.
 */
const DURATION = 250;

/** A dialog in the middle of the screen or, with `popup`, a sheet at its foot. It stays drawn until it has gone. */
export function Modal(props: ModalProps) {
  // An `onRequestClose` that does nothing keeps the back button from closing, while a press on the
  // mask still can.
  const { visible, title, label = title, role, onClose, onRequestClose = onClose } = props;
  const [drawn, setDrawn] = useState(visible);
  // Set during the render, not in an effect, so that opening does not first draw an empty pass.
  if (visible && !drawn) setDrawn(true);
  useEffect(() => {
    if (visible) return;
    const timer = setTimeout(() => setDrawn(false), DURATION);
    // Opening again within the 250 ms cancels the timer, which would otherwise take the reopened
    // modal away.
    return () => clearTimeout(timer);
  }, [visible]);
  if (!drawn) return null;
  return (
    <Overlay open={visible} title={label} role={role} onClose={() => onRequestClose?.()}>
      <Panel {...props} />
    </Overlay>
  );
}

function Panel({ visible, title, popup, maskClosable, onClose, style, bodyStyle, children }: ModalProps) {
  const { height } = useWindowDimensions();
  const paddingBottom = useBottomSpace(0);
  // Starts at 0 even if `visible` is already true, so the first opening is animated as well.
  const shown = useSharedValue(0);
  useEffect(() => {
    shown.set(withTiming(visible ? 1 : 0, { duration: DURATION }));
  }, [visible, shown]);
  const fade = useAnimatedStyle(() => ({ opacity: shown.get() }));
  // A sheet moves by the whole window height, which hides it however tall it is: halfway, on a
  // window 800 high, it is 400 down. A dialog shrinks from 1.05 to 1, passing 1.025 halfway. Being
  // last in the style list, this overrides any transform in `style`.
  const move = useAnimatedStyle(() =>
    popup
      ? { transform: [{ translateY: (1 - shown.get()) * height }] }
      : { opacity: shown.get(), transform: [{ scale: 1.05 - 0.05 * shown.get() }] },
  );
  return (
    <>
      <Animated.View style={[StyleSheet.absoluteFill, styles.mask, fade]}>
        <Press
          accessible={false}
          onPress={maskClosable ? onClose : undefined}
          style={StyleSheet.absoluteFill}
          pressedStyle={null}
        />
      </Animated.View>
      <View style={[StyleSheet.absoluteFill, popup ? styles.below : styles.middle]}>
        <Animated.View style={[popup ? [styles.popup, { paddingBottom }] : styles.dialog, style, move]}>
          {title && (
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
          )}
          <View style={[!popup && styles.body, bodyStyle]}>{children}</View>
        </Animated.View>
      </View>
    </>
  );
}

/**
 * `middle` and `below` cover the mask completely; `box-none` lets a press beside the panel through
 * to it.
 */
const styles = StyleSheet.create({
  mask: { backgroundColor: colors.mask },
  middle: { alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  below: { justifyContent: 'flex-end', pointerEvents: 'box-none' },
  popup: { backgroundColor: colors.white },
  dialog: {
    width: 286,
    paddingTop: antdTheme.v_spacing_xl,
    borderRadius: antdTheme.radius_md,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  title: { paddingHorizontal: 15, fontSize: 18, textAlign: 'center' },
  body: { paddingHorizontal: 15, paddingBottom: 15 },
});
