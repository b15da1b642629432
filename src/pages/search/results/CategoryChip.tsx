/*
 * Loads a category by its id and shows its name in a chip whose press calls onClear. The chip
 * keeps no state of its own about being removed: the owner has to stop passing the category.
 */
import { StyleSheet, View } from 'react-native';
import { GOODS_SIDE } from '@/components/goods/GoodsCard';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { goodsCategoryService } from '@/services/catalogue';

const RED = '#FF5127';

/** The category that the goods are of, until the member takes it away. */
export function CategoryChip({ id, onClear }: { id: number; onClear: () => void }) {
  // The id is the subject of the load, as the request depends on nothing else.
  const { value, failed } = useLoad(signal => goodsCategoryService.info({ id }, { signal }), {
    subject: id,
    quiet: true,
  });
  const name = value?.name ?? (failed && '未知分类');
  if (!name) return null;
  return (
    <View style={styles.row}>
      <Press accessibilityLabel={`${tx('取消分类')} ${name}`} onPress={onClear} style={styles.chip}>
        <Text style={styles.text}>{name}</Text>
        <LucideIcon name="ios-close-circle" size={16} color={RED} />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: GOODS_SIDE, paddingBottom: 10 },
  chip: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: RED,
    borderRadius: 16,
    backgroundColor: colors.white,
  },
  text: { color: RED, fontSize: 13 },
});
