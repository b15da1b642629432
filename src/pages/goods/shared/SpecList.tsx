/*
 * Draws each spec as a heading with a group of values to pick from, and a hint beside the heading
 * while `has` is not set. It keeps no selection: `selectedIds` comes in from the caller, a tap
 * goes out through `onValuePress`, and the change shows once new ids are passed in.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { Goods } from '@/models/shared/goodsRules';
import type { SpecRecord } from '@/services/goodsRecords';

interface Props {
  specs: readonly SpecRecord[];
  /**
   * One flat list for all specs, so value ids must differ between specs too; [5, 12] can mark a
   * size and a colour.
   */
  selectedIds: readonly number[];
  /**
   * The spec goes along because `chooseValue` needs its `value_list` to toggle the value.
   */
  onValuePress: (pressed: { spec: SpecRecord; valueId: number }) => void;
}

/** The specs of a goods, each with its values. */
export const SpecList = ({ specs, selectedIds, onValuePress }: Props) =>
  Goods.specListSelectedExtends(selectedIds, specs).map(spec => (
    <View key={spec.id} style={styles.spec}>
      <View style={styles.head}>
        <Text style={styles.name}>{written(spec.name)}</Text>
        {!spec.has && <Text style={styles.hint}>{`请选择${written(spec.name)}`}</Text>}
      </View>
      <View role="radiogroup" aria-label={spec.name} style={styles.values}>
        {spec.value_list.map(({ id, name }) => {
          const selected = selectedIds.includes(id);
          // A selected value can still be pressed, which is how the choice is taken back.
          return (
            <Press
              key={id}
              accessibilityRole="radio"
              aria-checked={selected}
              onPress={() => onValuePress({ spec, valueId: id })}
              style={[styles.value, selected && styles.selected]}
            >
              <Text style={[styles.valueText, selected && styles.selectedText]}>{written(name)}</Text>
            </Press>
          );
        })}
      </View>
    </View>
  ));

/**
 * A value has a border in its own background colour even when not selected, so selecting it
 * changes colours without moving its neighbours.
 */
const styles = StyleSheet.create({
  spec: { gap: 10, paddingBottom: 18 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { color: colors.text, fontSize: 14, fontWeight: '600' },
  hint: { color: colors.brand, fontSize: 12 },
  values: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 },
  value: {
    minWidth: 52,
    minHeight: 36,
    maxWidth: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 7,
    borderWidth: 1,
    borderColor: colors.page,
    borderRadius: 8,
    backgroundColor: colors.page,
  },
  selected: { borderColor: '#cc2a36', backgroundColor: '#FDF2F1' },
  valueText: { color: colors.text, fontSize: 14 },
  selectedText: { color: '#cc2a36' },
});
