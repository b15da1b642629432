/*
 * Shows the signed-in member the goods granted to them and leads from a row to the goods page or
 * to the claim page. useMembersOnly gates the list: without a login only the frame is drawn and no
 * list is mounted, so nothing is requested. The screen keeps a ref to the list's loader and hands
 * the claim page a callback that refreshes through it, so a claimed gift changes here once its
 * order is placed.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { nightHeader } from '@/components/header/NavHeader';
import { FlatListCom } from '@/components/list/FlatListCom';
import type { PagedLoader } from '@/components/list/PagedLoader';
import { useAppNavigation } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useMembersOnly } from '@/components/useMembersOnly';
import emptyPicture from '@/images/fetchStatus/gift_empty.png';
import { type GiftGrantRecord, giftService } from '@/services/gift';
import { GiftItem } from './list/GiftItem';

export const screenProps = { options: standardOptions() };

/** The goods that the studio has given to the member. */
export default function GiftList() {
  const login = useMembersOnly();
  const navigation = useAppNavigation();
  // Null until the list is mounted, which needs a login; hence the optional call below.
  const list = useRef<PagedLoader<GiftGrantRecord>>(null);
  // Travels as a route parameter. The claim page calls it with the grant id, which is ignored
  // here, since the whole list is read again rather than one row.
  const updateListRow = () => void list.current?.refresh();
  return (
    <ScreenFrame header={nightHeader('我的赠品')} scroll={false}>
      {login && (
        <FlatListCom
          ref={list}
          service={giftService.grantList}
          fetchParams={{ coupon_state: 2 }}
          renderItem={({ item }) => (
            <GiftItem
              gift={item}
              onPress={() => navigation.navigate('goods/detail', { id: item.goods_id })}
              onClaim={() =>
                navigation.navigate('user/gift/orderFill', { gift_grant_id: item.id, updateListRow })
              }
            />
          )}
          emptyProps={{ source: emptyPicture, desc: '暂无赠品' }}
          contentContainerStyle={styles.list}
        />
      )}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({ list: { paddingTop: 12 } });
