/*
 * Draws a sale's price on one side and its clock on the other. `useSaleState` tells the state and
 * renders the bar again when that changes; the state then picks both the label and the time to
 * count down to.
 */
import { StyleSheet, View } from 'react-native';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { Countdown } from '@/components/time/Countdown';
import { colors } from '@/config/colors';
import type { Amount } from '@/services/goodsRecords';
import type { SeckillActivity } from '@/services/seckill';
import { type SaleState, useSaleState } from './saleState';

const LABELS: Record<SaleState, string> = {
  ahead: '距开始还剩',
  running: '距结束还剩',
  ended: '已结束',
};

interface Props {
  /**
   * Keep the same object between renders: `useSaleState` subscribes anew, with a new timer,
   * whenever it is given another one.
   */
  sale: SeckillActivity;
  price: Amount;
}

/** The price of a flash sale, and how long the member waits for it or still has it. */
export function SalePriceBar({ sale, price }: Props) {
  const state = useSaleState(sale) ?? 'ended';
  // For a sale from 1000 to 2000 this is 1000 while ahead, 2000 while running and 0 once ended or
  // hidden.
  const until = { ahead: sale.start_time, running: sale.end_time, ended: 0 }[state];
  // The key mounts a new countdown when the target moves from start to end, so nothing of the old
  // count is carried over. With an `end_time` of 0 the label stands alone.
  return (
    <View style={styles.bar}>
      <View style={styles.price}>
        <GoodsPrice price={price} fontSize={30} fontColor={colors.white} />
        {!!sale.tag && (
          <Text numberOfLines={1} style={styles.tag}>
            {sale.tag}
          </Text>
        )}
      </View>
      <View style={styles.time}>
        <Text style={styles.label}>{LABELS[state]}</Text>
        {sale.end_time > 0 && (
          <Countdown key={until} until={until} numStyle={styles.number} symbolStyle={styles.unit} />
        )}
      </View>
    </View>
  );
}

/**
 * Price and time need at least 217 + 156 = 373 together. On a narrower bar the time wraps below,
 * and since both grow, each fills its own line.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', flexWrap: 'wrap' },
  price: {
    flexGrow: 1.2,
    minWidth: 217,
    maxWidth: '100%',
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    backgroundColor: '#fb2630',
  },
  tag: {
    flexShrink: 1,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    color: colors.white,
    backgroundColor: 'rgba(255,255,255,0.25)',
    fontSize: 11,
  },
  time: {
    flexGrow: 1,
    flexBasis: 156,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
    paddingVertical: 6,
    backgroundColor: '#ff7835',
  },
  label: { color: colors.white, fontSize: 12, fontWeight: '600' },
  number: {
    minWidth: 18,
    paddingHorizontal: 2,
    paddingVertical: 1,
    borderRadius: 3,
    overflow: 'hidden',
    color: '#333',
    backgroundColor: colors.white,
    fontSize: 11,
    textAlign: 'center',
  },
  unit: { marginHorizontal: 2, color: colors.white, fontSize: 11 },
});
