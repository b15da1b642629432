/*
 * Puts the brand row of the goods page above a sideways strip of the brand's goods. The strip
 * shows the list it is given, in that order, and loads no more; the row leads to the brand page
 * for the rest. GoodsDetail mounts it only for an ordinary SKU whose brand has at least one goods
 * counted.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { GoodsCard } from '@/components/goods/GoodsCard';
import { PublicAvatar } from '@/components/image/PublicAvatar';
import { LinkRow } from '@/components/LinkRow';
import { useAppNavigation } from '@/components/navigation';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { GoodsBrand as Brand, GoodsRecord } from '@/services/goodsRecords';

/** The brand of a goods, and what else it makes. */
export function GoodsDetailBrand({ brand, goods }: { brand: Brand; goods: readonly GoodsRecord[] }) {
  const navigation = useAppNavigation();
  // The brand name passes through `written` before it is shown. Cards are keyed by goods id, so a
  // repeated id would clash.
  return (
    <View style={styles.block}>
      <LinkRow
        lead={<PublicAvatar avatar={brand.logo} size={30} />}
        title={written(brand.title)}
        value="查看品牌商品"
        onPress={() => navigation.navigate('brand/detail', { id: brand.id })}
      />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.goods}>
        {goods.map(one => (
          <GoodsCard key={one.id} goods={one} shape="slim" />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { marginTop: 10, backgroundColor: colors.white },
  goods: { gap: 10, paddingHorizontal: 15, paddingBottom: 14 },
});
