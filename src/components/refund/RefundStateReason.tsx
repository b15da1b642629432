/*
 * Explains a refund's present state and offers the action that goes with it. Each block has its
 * own condition on the record, and a state that meets none of them draws nothing. Waiting offers
 * to withdraw the application, returning asks for the tracking number or shows it, and a refunded
 * one lists the amounts and its steps. The component changes nothing itself: both actions go to
 * the caller, and the blocks change once a new record is passed in.
 */
import { StyleSheet, View } from 'react-native';
import { Fact, Facts } from '@/components/order/Facts';
import { OrderButton } from '@/components/order/OrderButton';
import { Text } from '@/components/Text';
import { TimeFormat } from '@/components/time/TimeFormat';
import { colors } from '@/config/colors';
import type { RefundRecord } from '@/services/refund';
import { RefundStateSteps } from './RefundStateSteps';
import { HANDLED, isReturning, isWaiting } from './refundStates';

interface Props {
  refundInfo: RefundRecord;
  /** The member takes the application back. */
  onUndo?: () => void;
  /** The member has sent the goods back. */
  onTrack?: () => void;
}

/**
 * Each note is also its own key in the list, so no two may be the same.
 */
const NOTES = [
  '- 商家同意后，请按照给出的退货地址退货，并请记录退货运单号。',
  '- 如商家拒绝，您可以修改申请后再次发起，商家会重新处理。',
  '- 如商家超时未处理，退货申请将达成，请按系统给出的退货地址退货',
];

/** What the state of a refund means, and what the member can do now. */
export function RefundStateReason({ refundInfo, onUndo, onTrack }: Props) {
  // tracking_time decides between the two returning blocks: above 0 the shipping facts are shown,
  // at 0 or when missing the button to enter them. The comparison with 0 also keeps a bare 0 from
  // being drawn outside a Text.
  const { handle_state, refund_amount, tracking_time } = refundInfo;
  const returning = isReturning(refundInfo);
  // In the refunded block both labels show the same refund_amount, written as it comes after the
  // currency sign.
  return (
    <>
      {isWaiting(refundInfo) && (
        <View style={styles.block}>
          <Text style={styles.text}>您已经成功发起退款申请，请耐心等待商家处理。</Text>
          {NOTES.map(note => (
            <Text key={note} style={styles.note}>
              {note}
            </Text>
          ))}
          <View style={styles.action}>
            <OrderButton text="撤销申请" onPress={onUndo} />
          </View>
        </View>
      )}
      {returning && tracking_time > 0 && (
        <Facts>
          <Fact label="物流公司：">{refundInfo.tracking_company}</Fact>
          <Fact label="联系电话：">{refundInfo.tracking_phone}</Fact>
          <Fact label="物流单号：">{refundInfo.tracking_no}</Fact>
          <Fact label="填写时间：">
            <TimeFormat value={tracking_time} format="YYYY-MM-DD HH:mm" />
          </Fact>
        </Facts>
      )}
      {returning && !tracking_time && (
        <View style={styles.block}>
          <Text style={styles.text}>请联系客服确认退货地址，寄出后在这里填写物流单号。</Text>
          <View style={styles.action}>
            <OrderButton type="ghost" text="我已寄出，点击填写物流单号" onPress={onTrack} />
          </View>
        </View>
      )}
      {handle_state === HANDLED.REFUNDED && (
        <View style={styles.block}>
          {['退款总金额', '返回兑换方'].map(label => (
            <View key={label} style={styles.amount}>
              <Text style={styles.text}>{label}</Text>
              <Text style={styles.money}>{`¥${refund_amount}`}</Text>
            </View>
          ))}
          <RefundStateSteps refundInfo={refundInfo} />
        </View>
      )}
      {handle_state === HANDLED.CLOSED_BY_RECEIPT && (
        <View style={styles.block}>
          <Text style={styles.text}>确认收货，自动关闭退款申请</Text>
        </View>
      )}
    </>
  );
}

/**
 * The action style sets its button at the right edge, and amount pushes label and money to
 * opposite ends.
 */
const styles = StyleSheet.create({
  block: { gap: 6, paddingHorizontal: 16, paddingVertical: 14, backgroundColor: colors.white },
  text: { color: colors.text, fontSize: 14, lineHeight: 20 },
  note: { color: colors.quiet, fontSize: 12, lineHeight: 18 },
  action: { alignItems: 'flex-end' },
  amount: { flexDirection: 'row', justifyContent: 'space-between' },
  money: { color: colors.price, fontSize: 15, lineHeight: 20, fontWeight: '600' },
});
