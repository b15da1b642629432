/*
 * Shows a goods' brand as a pressable row above a sideways strip of its goods. Both come in as
 * props and nothing is loaded here, so the caller decides whether there is enough to show.
 * Pressing the row opens the brand's page.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { GoodsCard } from '@/components/goods/GoodsCard';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { PublicAvatar } from '@/components/theme/PublicAvatar';
import { colors } from '@/config/colors';
import type { GoodsBrand as Brand, GoodsRecord } from '@/services/goodsRecords';

/** The brand of a goods, and what else it makes. */
export function GoodsBrand({ brand, goods }: { brand: Brand; goods: readonly GoodsRecord[] }) {
  const navigation = useAppNavigation();
  // With no goods the row still appears and the strip is merely empty. Cards are keyed by goods
  // id, so ids must be unique within the list.
  return (
    <View style={styles.block}>
      <Press onPress={() => navigation.navigate('brand/detail', { id: brand.id })} style={styles.head}>
        <PublicAvatar avatar={brand.logo} size={30} />
        <Text numberOfLines={1} style={styles.name}>
          {brand.title}
        </Text>
        <Text style={styles.all}>查看品牌商品</Text>
        <LucideIcon name="chevron-right" size={16} color={colors.faint} />
      </Press>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.goods}>
        {goods.map(one => (
          <GoodsCard key={one.id} goods={one} shape="slim" />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * `name` takes the room that is left and is cut to one line, so a long brand name can't push the
 * link text and the arrow out of the row.
 */
const styles = StyleSheet.create({
  block: { marginTop: 10, backgroundColor: '#fff' },
  head: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  name: { flex: 1, color: colors.text, fontSize: 15, fontWeight: '600' },
  all: { color: colors.faint, fontSize: 13 },
  goods: { gap: 10, paddingHorizontal: 15, paddingBottom: 14 },
});
