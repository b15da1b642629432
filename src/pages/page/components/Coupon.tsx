/*
 * Lists coupons and lets a member who is logged in take one. Taking sends the request, settles
 * through changeOnce whether the coupon is now taken, and then marks the row in the block's own
 * payload, so the list is not loaded again.
 */
import { StyleSheet } from 'react-native';
import { CouponTicket } from '@/components/coupon/CouponTicket';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useWriteEach } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { getCurrentLocale } from '@/i18n/locale';
import { tx } from '@/i18n/tx';
import { type CouponRecord, couponService } from '@/services/coupon';
import { mapResult, NO_REPLY, succeeded } from '@/utils/apiResponse';
import { listOf } from '@/utils/listOf';
import { changeOnce } from '@/utils/once';
import { toasts } from '@/utils/toasts';
import type { PageWidgetProps } from '../renderer/contract';
import { Rows } from '../rows/Rows';
import { type RowOptions, useOwnRows } from '../rows/useOwnRows';

/** Coupons that members can take. */
export default function Coupon(props: PageWidgetProps<RowOptions, CouponRecord[]>) {
  const coupons = useOwnRows(props, couponService.list, {
    most: 200,
  });
  const ensureLogin = useEnsureLogin();

  const take = useWriteEach(async id => {
    // Sent once, before changeOnce: its first function merely hands over this answer, so running
    // it again sends nothing. The second looks the coupon up by its id and counts it as taken if
    // is_can_receive is 0.
    const answer = await couponService.get({ id });
    const reply = await changeOnce()<unknown>(
      async () => answer,
      async () =>
        mapResult(await couponService.list({ ids: [id] }), ({ list }) =>
          listOf(list).some(one => one.id === id && one.is_can_receive === 0),
        ),
    );
    // The list has one that is used up like one that was taken: a refusal is told in any case.
    const told = answer.code === NO_REPLY ? reply : answer;
    if (!succeeded(told)) toasts.notDone(told);
    // A refusal may have been told above and the row still be marked, if reply succeeded: the
    // coupon can't be taken any more either way.
    if (!succeeded(reply)) return;
    // Read after the requests, not taken from the payload of the render in which the press came,
    // so that changes made meanwhile are kept.
    const payload = props.read();
    const data = listOf(payload.data).map(one => (one.id === id ? { ...one, is_can_receive: 0 } : one));
    props.onChange({ ...payload, data });
  });
  return (
    <Rows
      rows={coupons}
      draw={coupon => <Offer coupon={coupon} onPress={() => ensureLogin() && void take(coupon.id)} />}
    />
  );
}

function Offer({ coupon, onPress }: { coupon: CouponRecord; onPress: () => void }) {
  // Just the value 1 is free: 0 and a missing value both draw the ticket as taken.
  const free = coupon.is_can_receive === 1;
  return (
    <Press onPress={onPress} style={styles.coupon}>
      <CouponTicket coupon={coupon} off={!free}>
        <Text style={[styles.mark, getCurrentLocale() === 'en-US' && styles.across, free && styles.free]}>
          {tx(free ? '领取' : '已领取')}
        </Text>
      </CouponTicket>
    </Press>
  );
}

const styles = StyleSheet.create({
  coupon: { marginTop: 10 },
  // As wide as one character: they stand one below the other.
  mark: {
    width: 44,
    paddingHorizontal: 13,
    textAlign: 'center',
    textAlignVertical: 'center',
    alignSelf: 'center',
    color: colors.off,
    fontSize: 13,
    lineHeight: 18,
    fontWeight: '700',
  },
  across: { width: 'auto' },
  free: { color: colors.brand },
});
