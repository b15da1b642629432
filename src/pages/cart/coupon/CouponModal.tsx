/*
 * Lists the member's coupons for the given cart lines in two tabs, usable and unusable. Pressing a
 * usable coupon only changes `marked`, which is local; the parent learns of it when the confirm
 * button hands it to `onConfirm`. Each list reports its reply through `getNativeData`, which feeds
 * the counts in the tab titles and, for the usable ones, clears a mark whose coupon is gone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import { MainButton } from '@/components/MainButton';
import { Sheet } from '@/components/Sheet';
import { SimpleTabView } from '@/components/tabs/SimpleTabView';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import noCoupon from '@/images/fetchStatus/coupon_empty.png';
import { type CouponUserRecord, promoService } from '@/services/promo';
import { CouponListItem } from './CouponListItem';

export interface CouponChoice {
  /** 0 for none. */
  coupon_user_id: number;
  title: string;
}

interface Props {
  open: boolean;
  cartIds: number[];
  /** What it begins with. */
  choice: CouponChoice | undefined;
  onConfirm: (choice: CouponChoice) => void;
  onClose: () => void;
}

/**
 * Both the default of `choice` and what a lost mark falls back to, so `onConfirm` gets an object
 * even when no coupon is chosen.
 */
const NONE: CouponChoice = { coupon_user_id: 0, title: '' };

/** A list that was not read yet has no count. */
const counted = (title: string, count?: number) => tx(title) + (count === undefined ? '' : `(${count})`);

const keyOf = (one: CouponUserRecord) => String(one.coupon_user_id);

/** The member's coupons for these goods. What is marked stays marked until the sheet is opened again. */
export function CouponModal({ open, cartIds, choice = NONE, onConfirm, onClose }: Props) {
  // `choice` is read on the first render only; a later value doesn't move the mark while this
  // component stays mounted.
  const [marked, mark] = useState(choice);
  const [usable, setUsable] = useState<number>();
  const [unusable, setUnusable] = useState<number>();

  const lists = [
    {
      title: counted('可使用', usable),
      component: (
        <FlatListCom
          service={promoService.usableCoupons}
          fetchParams={{ cart_ids: cartIds }}
          keyExtractor={keyOf}
          getNativeData={({ result: { list, total_number } }) => {
            setUsable(total_number);
            // Absence proves something only when the reply holds the whole list. With 10 of 25
            // coupons read, the marked one may be among the other 15, so the mark is kept.
            const isThere = list.some(one => one.coupon_user_id === marked.coupon_user_id);
            // A coupon that has run out is no longer listed, where it could be unmarked.
            if (list.length === total_number && !isThere) mark(NONE);
          }}
          emptyProps={{ source: noCoupon, desc: '暂无可用优惠券' }}
          renderItem={({ item: { coupon_user_id, coupon } }) => {
            const chosen = coupon_user_id === marked.coupon_user_id;
            // Pressing the marked coupon again takes the mark off: with 7 marked, pressing 7 gives
            // id 0 and pressing 9 gives id 9. The title stays filled in either way, so the id
            // alone tells whether a coupon is chosen.
            const choice = { coupon_user_id: chosen ? 0 : coupon_user_id, title: coupon.title };
            return <CouponListItem coupon={coupon} chosen={chosen} onPress={() => mark(choice)} />;
          }}
        />
      ),
    },
    {
      title: counted('不可用', unusable),
      component: (
        <FlatListCom
          service={promoService.unusableCoupons}
          fetchParams={{ cart_ids: cartIds }}
          keyExtractor={keyOf}
          getNativeData={({ result }) => setUnusable(result.total_number)}
          emptyProps={{ source: noCoupon, desc: '暂无' }}
          renderItem={({ item }) => <CouponListItem coupon={item.coupon} />}
        />
      ),
    },
  ];
  return (
    <Sheet open={open} title="优惠券" height="82%" onClose={onClose}>
      <View style={styles.lists}>
        <SimpleTabView tabs={lists} />
      </View>
      <View style={styles.button}>
        <MainButton label="确认" onPress={() => onConfirm(marked)} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  lists: { flex: 1, backgroundColor: colors.page },
  button: { paddingHorizontal: 20, paddingVertical: 10 },
});
