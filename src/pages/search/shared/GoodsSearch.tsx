/*
 * Draws a button in the shape of a search field and opens the search screen when pressed. It takes
 * no text itself; typing begins on the screen it leads to.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

/** Looks like the search field and leads to it. */
export function GoodsSearch({ style }: { style?: StyleProp<ViewStyle> }) {
  // The caller's style comes after the own one in the array below, so it can override height,
  // padding or colour.
  const navigation = useAppNavigation();
  return (
    <Press onPress={() => navigation.navigate('search/index')} style={[styles.entry, style]}>
      <LucideIcon name="search1" size={18} color={colors.faint} />
      <Text style={styles.text}>搜索商品</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  entry: {
    height: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: '#f3f4f6',
  },
  text: { color: colors.quiet, fontSize: 14 },
});
