/*
 * Shows the member's favourite goods and lets a swipe remove one. Rows come from the paged list
 * inside MembersOnly; pressing one opens its detail, and the swipe action writes the removal to
 * the server and then reads the list again through the ref. No row is taken out locally, so what
 * is shown follows the server's answer.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { FlatListCom } from '@/components/list/FlatListCom';
import type { PagedLoader } from '@/components/list/PagedLoader';
import { MembersOnly } from '@/components/MembersOnly';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useWriteEach } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import none from '@/images/fetchStatus/goods_empty.png';
import { goodsCollectService, setCollected } from '@/services/goodsCollect';
import type { GoodsRecord } from '@/services/goodsRecords';
import { SwipeAction } from '@/ui';
import { succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';

/**
 * Belongs to this module's own use as a screen; the modules that reuse the component export
 * options of their own.
 */
export const screenProps = { options: standardOptions('收藏夹') };

/** The goods that the member keeps. */
export default function FavouriteGoods() {
  const navigation = useAppNavigation();
  const list = useRef<PagedLoader<GoodsRecord>>(null);
  // The refresh runs after a refusal too: the toast tells that it failed, and the list then shows
  // what the server really holds. Refreshing before the reply could bring the removed goods back
  // into view.
  const remove = useWriteEach(async goods_id => {
    const reply = await setCollected([goods_id], false);
    if (!succeeded(reply)) toasts.notDone(reply);
    await list.current?.refresh();
  });

  // The first row has no rule above it; the others, from index 1 on, draw one, so lines appear
  // only between rows. The removal is keyed by the goods id, not by the row's index, which may
  // shift when the list is read again.
  const renderItem = ({ item, index }: { item: GoodsRecord; index: number }) => (
    <SwipeAction
      right={[{ text: '移出收藏', backgroundColor: colors.brand, onPress: () => void remove(item.id) }]}
    >
      <Press
        accessibilityRole="link"
        onPress={() => navigation.navigate('goods/detail', { id: item.id })}
        style={[styles.row, index > 0 && styles.ruled]}
      >
        <ThemeFastImage source={{ uri: item.img }} style={styles.picture} />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {written(item.title)}
          </Text>
          <Text style={styles.price}>{`￥${item.price}`}</Text>
        </View>
      </Press>
    </SwipeAction>
  );

  return (
    <ScreenFrame title="收藏夹" scroll={false}>
      <MembersOnly>
        <FlatListCom
          ref={list}
          service={goodsCollectService.list}
          onReturn
          renderItem={renderItem}
          emptyProps={{ source: none, desc: '没有收藏心仪的宝贝' }}
        />
      </MembersOnly>
    </ScreenFrame>
  );
}

/**
 * The title's minimum height of 40 is two lines of 20, so a one-line title takes as much room as a
 * two-line one and the price stays in place.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12, padding: 15, backgroundColor: colors.white },
  ruled: { borderTopWidth: 0.5, borderTopColor: colors.line },
  picture: { width: 75, height: 75, borderRadius: 8 },
  texts: { flex: 1, justifyContent: 'space-between' },
  title: { minHeight: 40, color: colors.text, fontSize: 15, lineHeight: 20 },
  price: { color: colors.brand, fontSize: 16, fontWeight: '600' },
});
