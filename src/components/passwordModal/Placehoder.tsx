import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/config/colors';
import { Space } from '@/ui/Space';

const GAP = 8;

/** The cells that fill with dots, as wide together as their row. */
export function Placehoder({ num, value = [] }: { num: number; value?: string[] }) {
  const [size, setSize] = useState(20);
  return (
    <Space
      size={GAP}
      onLayout={({ nativeEvent }) => setSize((nativeEvent.layout.width - GAP * (num - 1)) / num)}
    >
      {Array.from({ length: num }, (_, index) => (
        <View key={index} style={[styles.cell, { width: size, height: size }]}>
          {index < value.length && <View style={styles.dot} />}
        </View>
      ))}
    </Space>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', justifyContent: 'center', borderRadius: 5, backgroundColor: '#EEECF0' },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.text },
});
