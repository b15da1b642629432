/*
 * Draws a row of square cells and puts a dot in as many as there are entries in value. Only the
 * length of value is read, so the digits themselves reach neither the screen nor the spoken label.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { Space } from '@/ui';

interface PlacehoderProps {
  num: number;
  gutter?: number;
  value?: string[];
}

/** The cells that fill with dots, as wide together as their row. */
export function Placehoder({ num, gutter = 8, value = [] }: PlacehoderProps) {
  // Holds until onLayout has measured the row. Then the gaps, one fewer than the cells, are taken
  // off: 340 wide with six cells and a gutter of 8 gives (340 - 40) / 6 = 50.
  const [width, setWidth] = useState(20);
  return (
    <Space
      accessible
      role="img"
      aria-label={tx(`已输入 ${value.length} 位`)}
      size={gutter}
      onLayout={({ nativeEvent }) => setWidth((nativeEvent.layout.width - gutter * (num - 1)) / num)}
    >
      {Array.from({ length: num }, (_, index) => (
        <PlacehoderItem key={index} width={width} dot={value.length > index} />
      ))}
    </Space>
  );
}

interface PlacehoderItemProps {
  width: number;
  dot?: boolean;
  /**
   * Applied last, so it can override the measured size.
   */
  style?: StyleProp<ViewStyle>;
}

/** One of the cells. */
export const PlacehoderItem = ({ width, dot = false, style }: PlacehoderItemProps) => (
  <View style={[styles.cell, { width, height: width }, style]}>{dot && <View style={styles.dot} />}</View>
);

const styles = StyleSheet.create({
  cell: { alignItems: 'center', justifyContent: 'center', borderRadius: 5, backgroundColor: '#EEECF0' },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.text },
});
