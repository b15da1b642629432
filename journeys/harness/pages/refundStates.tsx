/*
 * Draws a refund in a range of states side by side, using the same three components for each one.
 * A base record is overlaid with small sets of changes, and the merged records are passed down as
 * props. A last block shows the card without data, plus the goods and base information of the
 * unchanged record.
 */
import { StyleSheet, View } from 'react-native';
import { RefundBaseInfo } from '@/components/refund/RefundBaseInfo';
import { RefundCard } from '@/components/refund/RefundCard';
import { RefundGoodsInfo } from '@/components/refund/RefundGoodsInfo';
import { RefundStateCard } from '@/components/refund/RefundStateCard';
import { RefundStateReason } from '@/components/refund/RefundStateReason';
import { colors } from '@/config/colors';
import type { RefundRecord } from '@/services/refund';

/**
 * Whole seconds, as Date.now() counts milliseconds. It is read once when the module loads, so the
 * times below keep their distance from each other across renders.
 */
const now = Math.floor(Date.now() / 1000);
const DAY = 86400;

/**
 * Complete record that the states start from. Its handling deadline lies one day ahead and its
 * tracking time is 0, so a state that needs a shipped parcel has to set that time itself.
 */
const waiting: RefundRecord = {
  id: 1,
  refund_sn: 'TK17666601',
  order_goods_id: 1,
  goods_id: 1,
  goods_title: '缎面足尖鞋 专业芭蕾舞鞋 练功鞋 女童成人通用 赠送丝带与弹力带',
  goods_img: '',
  goods_spec_string: '鞋码:37,楦宽:加宽',
  goods_num: 2,
  refund_type: 2,
  handle_state: 0,
  is_close: 0,
  receive: 1,
  create_time: now - DAY,
  handle_time: now - 3600,
  handle_expiry_time: now + DAY,
  send_expiry_time: 0,
  tracking_time: 0,
  tracking_company: '圆通速递',
  tracking_no: 'YT8800112233',
  tracking_phone: '13800000000',
  refund_amount: '488.00',
  user_reason: '尺码不合适',
};

/**
 * Holds just the fields that differ from the base record. The second entry puts the sending
 * deadline 6 * 86400 = 518400 seconds ahead, and the third puts it 60 seconds in the past, so both
 * sides of the deadline are drawn.
 */
const states: Partial<RefundRecord>[] = [
  {},
  { handle_state: 20, send_expiry_time: now + 6 * DAY },
  { handle_state: 20, send_expiry_time: now - 60 },
  { handle_state: 20, send_expiry_time: now + DAY, tracking_time: now - 600 },
  { handle_state: 20, send_expiry_time: now + DAY, tracking_time: now - 600, receive: 2 },
  { handle_state: 30, refund_type: 1 },
  { handle_state: 50, is_close: 1 },
  { handle_state: 51 },
];

/** Every state of a refund: its card in the list, and what its own screen says. */
export default function RefundStates() {
  return (
    <View style={styles.page}>
      {states.map((state, index) => {
        // The later spread wins, so a field named in the state replaces the base value; the empty
        // first state leaves the base record as it is.
        const refund = { ...waiting, ...state };
        return (
          <View key={index} style={styles.state}>
            <RefundCard refundInfo={refund} />
            <RefundStateCard refundInfo={refund} />
            <RefundStateReason refundInfo={refund} />
          </View>
        );
      })}
      <View style={styles.state}>
        <RefundCard />
        <RefundGoodsInfo refundInfo={waiting} />
        <RefundBaseInfo
          reason={waiting.user_reason}
          amount={waiting.refund_amount}
          num={waiting.goods_num}
          createTime={waiting.create_time}
          refundNumber={waiting.refund_sn}
        />
      </View>
    </View>
  );
}

/**
 * A cell takes 380 + 2 * 5 = 390 units, so three fit the width of 1170, and the eight states plus
 * the last block make three rows of three. Scaling by a third shrinks the picture to a width of
 * 390; the origin at the top left keeps it in that corner, where the default would shrink it
 * towards the centre.
 */
const styles = StyleSheet.create({
  // All of them fit on one picture.
  page: {
    width: 1170,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    transform: [{ scale: 1 / 3 }],
    transformOrigin: 'top left',
    backgroundColor: colors.page,
  },
  state: { width: 380, margin: 5 },
});
