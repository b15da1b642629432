/*
 * Draws a bar with a way back and extras on the left, a title across the middle and extras on the
 * right. The title lies over the full width, out of the flow, so it stays centred however wide the
 * sides are. It ignores touches and is drawn before the sides, so the buttons keep their presses.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from './icon/Icon';
import { TouchableOpacity } from './TouchableOpacity';
import { type NativeProps, withNativeProps } from './withNativeProps';

interface NavBarProps extends NativeProps {
  /** Beside the arrow; null leaves out the way back. */
  back?: ReactNode;
  /**
   * True draws the icon in `iconSize` and `iconColor`, an element takes its place, and false
   * leaves just `back`.
   */
  backArrow?: boolean | ReactElement;
  onBack?: () => void;
  left?: ReactNode;
  right?: ReactNode;
  iconSize?: number;
  iconColor?: string;
  /** The title. */
  children?: ReactNode;
}

export function NavBar(props: NavBarProps) {
  // `back` stays undefined when not given, which still draws the arrow; only null removes the
  // button.
  const { back, backArrow = true, onBack, left, right, iconSize = 20, iconColor = '#333', children } = props;
  return withNativeProps(
    props,
    <View style={styles.bar}>
      <View pointerEvents="none" style={styles.title}>
        {children}
      </View>
      <View style={styles.side}>
        {back !== null && (
          <TouchableOpacity accessibilityLabel="返回" onPress={onBack} style={styles.back}>
            {backArrow && (
              <View style={styles.arrow}>
                {backArrow === true ? <Icon name="left" size={iconSize} color={iconColor} /> : backArrow}
              </View>
            )}
            <View aria-hidden>{back}</View>
          </TouchableOpacity>
        )}
        {left}
      </View>
      <View style={[styles.side, styles.end]}>{right}</View>
    </View>,
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 45,
    paddingHorizontal: 12,
  },
  title: { position: 'absolute', left: 0, right: 0, flexDirection: 'row', justifyContent: 'center' },
  side: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  end: { justifyContent: 'flex-end' },
  back: { flexDirection: 'row', alignItems: 'center', marginRight: 15, paddingVertical: 6 },
  arrow: { marginRight: 4 },
});
