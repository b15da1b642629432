/*
 * Draws a list of pressable rows from `data`, each with its icon, title, optional value and a
 * trailing symbol. The rows hold no state: a press goes straight to the cell's own `onPress`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { cardBackgroundColor } from '@/config/config';

interface Cell {
  icon: ReactNode;
  title: string;
  value?: ReactNode;
  /** Marks a row that is copied, where others lead on. */
  showCopy?: boolean;
  /**
   * Does the whole work of the row. `showCopy` only swaps the trailing symbol, so a row that
   * copies must do it here.
   */
  onPress: () => void;
}

/**
 * Titles serve as keys and must differ within one list. Three rows get two lines, as the first has
 * none above it.
 */
export const CellList = ({ data }: { data: Cell[] }) => (
  <View style={styles.list}>
    {data.map(({ icon, title, value, showCopy, onPress }, index) => (
      <Press key={title} onPress={onPress} style={[styles.row, index > 0 && styles.divided]}>
        {icon}
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {value}
        <LucideIcon name={showCopy ? 'Copy' : 'chevron-right'} size={16} color="rgba(255,255,255,0.5)" />
      </Press>
    ))}
  </View>
);

const styles = StyleSheet.create({
  list: { paddingHorizontal: 16, borderRadius: 16, backgroundColor: cardBackgroundColor },
  row: { height: 56, flexDirection: 'row', alignItems: 'center', gap: 10 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: 'rgba(255,255,255,0.1)' },
  title: { flex: 1, color: '#FFFFFF', fontSize: 15 },
});
