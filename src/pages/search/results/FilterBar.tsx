/*
 * Draws the row of sort and filter entries from the view that barView works out of the state. It
 * decides nothing itself: a press only reports its entry, and the owner turns that into the next
 * state.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { type BarEntry, type BarState, barView } from './filters';

interface Props {
  /**
   * Holds the applied filters and the open panel; both show in the bar, the first as lit entries,
   * the second as arrow direction.
   */
  state: BarState;
  onPress: (entry: BarEntry) => void;
}

/** Sorts the goods and opens the panels that filter them. */
export const FilterBar = ({ state, onPress }: Props) => (
  <View style={styles.bar}>
    {barView(state).map(({ entry, title, lit, arrow }) => {
      // Lit means that the entry's sort or filter is applied, not that its panel is open. A single
      // arrow takes this colour only when lit; the double arrow, which price has while it is not
      // the sort, stays pale. Sales has no arrow at all.
      const color = lit ? colors.brand : colors.second;
      return (
        <Press key={entry} repeats aria-selected={lit} onPress={() => onPress(entry)} style={styles.entry}>
          <Text numberOfLines={1} style={[styles.text, { color }, lit && styles.lit]}>
            {title}
          </Text>
          {arrow === 'both' && (
            <View>
              <LucideIcon name="chevron-up" size={11} color={colors.off} style={styles.upper} />
              <LucideIcon name="chevron-down" size={11} color={colors.off} />
            </View>
          )}
          {(arrow === 'up' || arrow === 'down') && (
            <LucideIcon name={`chevron-${arrow}`} size={14} color={lit ? color : colors.off} />
          )}
        </Press>
      );
    })}
  </View>
);

/**
 * The entries share the width equally, and the negative margin pulls the two small chevrons
 * together so that they read as one sign.
 */
const styles = StyleSheet.create({
  bar: {
    height: 44,
    flexDirection: 'row',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: '#eaeaea',
    backgroundColor: colors.white,
  },
  entry: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 3 },
  text: { fontSize: 14 },
  lit: { fontWeight: '600' },
  upper: { marginBottom: -4 },
});
