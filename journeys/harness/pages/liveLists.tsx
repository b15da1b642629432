/*
 * Runs four lists against the goods services, each brought into a different state by a planted
 * fault or by its filters. The faults are posted to the control address first, and the lists are
 * not mounted until those posts have been answered. From then on each FlatListCom works with its
 * own service and draws the goods with the shared row.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { FlatListCom } from '@/components/list/FlatListCom';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { type GoodsListQuery, goodsService } from '@/services/goods';
import type { GoodsRecord } from '@/services/goodsRecords';

/** The stand-in studio refuses the first of these requests and is slow with those; the others it answers at once. */
const faults = [
  { path: '/goods/likeGoods', code: 1, msg: '维护中，请稍后再试', times: 1 },
  { path: '/goods/similarGoods', delay: 6000 },
];
/**
 * Posts the faults in parallel and resolves once all have an answer. If one post rejects, the
 * whole promise does.
 */
const playFaults = () =>
  Promise.all(faults.map(fault => fetch('/control', { method: 'POST', body: JSON.stringify({ fault }) })));

/**
 * The loading entry wraps its service to add the goods_id to each query; the others are handed
 * over as they are. The empty entry relies on keywords that match no goods.
 */
const lists: Record<string, { service: typeof goodsService.list; filters?: GoodsListQuery }> = {
  loading: { service: query => goodsService.similarGoods({ ...query, goods_id: 1 }) },
  empty: { service: goodsService.list, filters: { keywords: '没有这样的商品' } },
  failed: { service: goodsService.likeGoods },
  full: { service: goodsService.list },
};

const drawRow = ({ item }: { item: GoodsRecord }) => (
  <View style={styles.row}>
    <ThemeFastImage source={{ uri: item.img }} style={styles.picture} />
    <View style={styles.texts}>
      <Text numberOfLines={2}>{item.title}</Text>
      <GoodsPrice price={item.price} />
    </View>
  </View>
);
const keyOf = (goods: GoodsRecord) => String(goods.id);

/** Goods of the stand-in studio, while they are on their way, without any, refused, and there. */
export default function LiveLists() {
  const [ready, setReady] = useState(false);
  // The void makes the effect return undefined, as React would take a returned value for a cleanup
  // function.
  useEffect(() => void playFaults().then(() => setReady(true)), []);
  // Mounting the lists earlier could let their requests overtake the faults, and the failed and
  // loading cells would then show ordinary goods.
  if (!ready) return null;
  return (
    <View style={styles.page}>
      {Object.entries(lists).map(([name, { service, filters }]) => (
        <View key={name} style={styles.cell}>
          <Text style={styles.name}>{name}</Text>
          <FlatListCom
            service={service}
            fetchParams={filters}
            renderItem={drawRow}
            keyExtractor={keyOf}
            onRefresh
            contentContainerStyle={styles.content}
          />
        </View>
      ))}
    </View>
  );
}

/**
 * Two cells of 49% leave 2% of the width for the gap of 4, so two fit on a line once the page is
 * at least 200 wide.
 */
const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', gap: 4, backgroundColor: '#ddd' },
  cell: { width: '49%', height: '49%', backgroundColor: colors.white },
  name: { padding: 6, fontSize: 11, color: '#999' },
  content: { flexGrow: 1 },
  row: { flexDirection: 'row', gap: 8, padding: 8 },
  picture: { width: 56, height: 56, borderRadius: 6 },
  texts: { flex: 1, justifyContent: 'space-between' },
});
