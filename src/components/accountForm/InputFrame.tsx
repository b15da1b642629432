import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface InputFrameProps {
  style?: StyleProp<ViewStyle>;
  addonBefore?: ReactNode;
  addonAfter?: ReactNode;
  /** The gaps after the leading and before the trailing addon. */
  gutter?: [before: number, after: number];
  children?: ReactNode;
}

export function InputFrame({
  style,
  addonBefore,
  addonAfter,
  gutter: [before, after] = [15, 15],
  children,
}: InputFrameProps) {
  return (
    <View style={[styles.frame, style]}>
      {!!addonBefore && <View style={{ marginRight: before }}>{addonBefore}</View>}
      <View style={styles.middle}>{children}</View>
      {!!addonAfter && <View style={{ marginLeft: after }}>{addonAfter}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    backgroundColor: '#F2F2F2',
  },
  middle: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
