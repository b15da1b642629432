/*
 * Lets the member tick several brands in a draft list before any of it takes effect. Presses
 * change only the local ids; the confirm button hands them to onApply, while cancel calls onCancel
 * without them, so the applied list stays as it was.
 */
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { MainButton } from '@/components/MainButton';
import type { GoodsBrand } from '@/services/goodsRecords';
import { FilterChoice } from './FilterPanel';

interface Props {
  brands: readonly GoodsBrand[];
  applied: readonly number[];
  onApply: (ids: number[]) => void;
  onCancel: () => void;
}

/** Ticks brands; they count once the member says so. */
export function BrandChoices({ brands, applied, onApply, onCancel }: Props) {
  // The copy is taken on mount only; a later change of applied does not reach a list that is
  // already open.
  const [ids, setIds] = useState([...applied]);
  // Builds a new array each time, which is what makes React draw again. From [3, 5], pressing 3
  // gives [5] and pressing 8 gives [3, 5, 8]. The list gets ids as extraData because its data
  // stays the same when a tick changes.
  const toggle = (id: number) => setIds(ids.includes(id) ? ids.filter(one => one !== id) : [...ids, id]);
  return (
    <>
      <FlatList
        data={brands}
        extraData={ids}
        keyExtractor={brand => String(brand.id)}
        renderItem={({ item: { id, title } }) => (
          <FilterChoice many title={title} chosen={ids.includes(id)} onPress={() => toggle(id)} />
        )}
        style={styles.list}
      />
      <View style={styles.buttons}>
        <View style={styles.half}>
          <MainButton quiet label="取 消" onPress={onCancel} />
        </View>
        <View style={styles.half}>
          <MainButton label="确 定" onPress={() => onApply(ids)} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  buttons: { flexDirection: 'row', gap: 12, padding: 15 },
  half: { flex: 1 },
});
