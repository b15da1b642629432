/*
 * Lists suppliers as cards: a head with logo, name and number of goods, and below it some of the
 * goods in a row that scrolls sideways. Suppliers come through useOwnRows and are drawn by Rows.
 * The goods lie outside the pressable head, so touching them does not open the supplier's page.
 */
import { FlatList, View } from 'react-native';
import { GOODS_GAP, GoodsCard } from '@/components/goods/GoodsCard';
import { ImageCache } from '@/components/image/ImageCache';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { type SupplierRecord, supplierService } from '@/services/catalogue';
import { lookStyles } from '@/theme/look';
import { listOf } from '@/utils/listOf';
import type { PageWidgetProps } from '../renderer/contract';
import { Rows } from '../rows/Rows';
import { type RowOptions, useOwnRows } from '../rows/useOwnRows';

/** Those who sell in the shop, each with some goods. */
export default function Supplier(props: PageWidgetProps<RowOptions, SupplierRecord[]>) {
  const suppliers = useOwnRows(props, supplierService.list);
  return <Rows rows={suppliers} draw={drawSupplier} />;
}

/**
 * Stays the same function between renders, and leaves the hooks to SupplierListItem, where each
 * supplier has its own.
 */
const drawSupplier = (supplier: SupplierRecord) => <SupplierListItem supplier={supplier} />;

function SupplierListItem({ supplier }: { supplier: SupplierRecord }) {
  // A supplier without a page has no id above 0. The head is then disabled and the 进店 label is
  // left out, so both conditions must stay alike. Writing the test as !(page_id > 0) also covers
  // null, which the default of 0 does not replace.
  const { title, img, goods_num, goods_list, page_id = 0 } = supplier;
  const navigation = useAppNavigation();
  const styles = useStyles();
  // An empty list leaves the head alone on the card, without an empty strip under it. The number
  // in the head comes from goods_num instead, so it can be higher than the number of cards here:
  // 120 on sale with 6 shown still reads 120.
  const goods = listOf(goods_list);
  return (
    <View style={styles.card}>
      <Press
        accessibilityRole="link"
        disabled={!(page_id > 0)}
        onPress={() => navigation.push('page/detail', { id: page_id })}
        style={styles.head}
      >
        <ImageCache source={{ uri: img }} style={styles.logo} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.name}>
            {written(title)}
          </Text>
          <Text style={styles.count}>{`在售商品${goods_num ?? 0}件`}</Text>
        </View>
        {page_id > 0 && <Text style={styles.enter}>进店</Text>}
      </Press>
      {goods.length > 0 && (
        <FlatList
          horizontal
          data={goods}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => <GoodsCard goods={item} shape="slim" />}
          initialNumToRender={4}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.goods}
        />
      )}
    </View>
  );
}

/**
 * The side padding of the goods belongs to the scrolled content, so cards line up with the head at
 * rest but slide right up to the card's edge while scrolling.
 */
const useStyles = lookStyles(look => ({
  card: { marginTop: 12, borderRadius: 10, overflow: 'hidden', backgroundColor: look.card },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 15 },
  logo: { width: 56, height: 56, borderRadius: 8 },
  texts: { flex: 1, gap: 8 },
  name: { color: look.ink, fontSize: 16, fontWeight: '600' },
  count: { color: look.muted, fontSize: 13 },
  enter: {
    paddingVertical: 5,
    paddingHorizontal: 12,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: colors.brand,
    color: look.ink,
    fontSize: 13,
  },
  goods: { gap: GOODS_GAP, paddingHorizontal: 15, paddingBottom: 15 },
}));
