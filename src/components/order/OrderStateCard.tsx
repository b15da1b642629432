/*
 * Chooses the banner for the state of an order. Payment being confirmed comes first, then
 * lateness, and only then the state itself, so the order of the checks decides what the member
 * reads. An unpaid order also gets its amount and, when the deadline is known, a countdown that
 * calls onExpire through endcount.
 */
import { StyleSheet, View } from 'react-native';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { Countdown } from '@/components/time/Countdown';
import { colors } from '@/config/colors';
import { txAs } from '@/i18n/tx';
import type { Amount } from '@/services/goodsRecords';
import { OrderState } from '@/services/order';
import { bannerText, StateBanner } from './StateBanner';

interface Props {
  orderState?: number;
  /** The time to pay is over, though the studio has not cancelled the order yet. */
  isLate?: boolean;
  isConfirming?: boolean;
  /** What is to be paid. */
  cost?: Amount;
  /** Unix seconds: when the order can no longer be paid. Without it there is no countdown. */
  payableUntil?: number;
  /**
   * Reaches the countdown only, so it can't be called by this card while another banner is shown.
   */
  onExpire?: () => void;
}

export function OrderStateCard({
  orderState,
  isLate,
  isConfirming,
  cost,
  payableUntil = 0,
  onExpire,
}: Props) {
  // Must stand before the switch: an order may still be unpaid by its state while its payment is
  // being confirmed, and would then ask for the money again.
  if (isConfirming) return <StateBanner icon="clock" title="付款确认中" />;
  if (isLate) return <StateBanner icon="clock" title="已超时" />;
  switch (orderState) {
    // The deadline is also the key of the countdown, so a new deadline puts up a fresh Countdown
    // instead of changing the running one. The default of 0 leaves it out.
    case OrderState.UNPAID:
      return (
        <StateBanner icon="clock" title="待付款">
          <Text style={bannerText.small}>需付款</Text>
          <GoodsPrice price={cost} fontSize={15} fontColor={colors.white} />
          {payableUntil > 0 && <Countdown key={payableUntil} until={payableUntil} endcount={onExpire} />}
        </StateBanner>
      );
    case OrderState.PAID:
      return <StateBanner icon="clock" title="待发货" />;
    case OrderState.SHIPPED:
      return <StateBanner icon="clock" title="待收货" />;
    case OrderState.COMPLETED:
      return (
        <View>
          <Text style={styles.notice}>
            为了您的财产安全，不要点击陌生链接、不要向任何人透露银行卡或验证码信息、谨防诈骗！
          </Text>
          <StateBanner icon="check-circle" title={txAs('完成（订单）')} />
        </View>
      );
    // A cancelled order, an unknown state and a missing one have no banner.
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  notice: {
    paddingHorizontal: 16,
    paddingVertical: 10,
    color: '#8A5A00',
    fontSize: 12,
    lineHeight: 18,
    backgroundColor: '#FFF6D9',
  },
});
