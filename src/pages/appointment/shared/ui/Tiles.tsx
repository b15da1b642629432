/*
 * Lays out pairs of figure and label as white tiles that wrap into rows.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { INK, MUTED } from './colors';

export interface Tile {
  /**
   * Also the React key of its tile, so no two tiles of a list may share it.
   */
  label: string;
  value: string;
}

/** Figures over their labels, three in a row. */
export const Tiles = ({ tiles }: { tiles: Tile[] }) => (
  <View style={styles.tiles}>
    {tiles.map(({ label, value }) => (
      <View key={label} style={styles.tile}>
        <Text numberOfLines={2} adjustsFontSizeToFit style={styles.value}>
          {value}
        </Text>
        <Text numberOfLines={2} style={styles.label}>
          {label}
        </Text>
      </View>
    ))}
  </View>
);

/**
 * Three tiles of 30% leave a tenth of the width for their two gaps, and a fourth no longer fits.
 * Growing fills the row, so tiles left over in the last one come out wider.
 */
const styles = StyleSheet.create({
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  tile: {
    flexBasis: '30%',
    flexGrow: 1,
    gap: 4,
    paddingHorizontal: 6,
    paddingVertical: 14,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  value: { color: INK, fontSize: 16, lineHeight: 22, fontWeight: '700', textAlign: 'center' },
  label: { color: MUTED, fontSize: 12, lineHeight: 16, textAlign: 'center' },
});
