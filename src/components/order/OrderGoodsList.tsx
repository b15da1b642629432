/*
 * Draws the lines of an order, each as a pressable row of picture, title, spec and price, with its
 * own buttons below. For each line a list of four actions is built, and the refund state lets at
 * most one of the three refund buttons through. Taps are handed to the caller together with the
 * line they belong to, so nothing is kept here between draws.
 */
import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import { GOODS_TYPES } from '@/services/goodsRecords';
import { LINE_REFUNDS, type OrderGoodsRecord } from '@/services/order';
import { type OrderAction, OrderActions } from './OrderActions';
import { activityText, specText } from './orderTexts';

/**
 * The position in each list carries the meaning: to ask for it, under way, finished. The component
 * takes them apart in that order, so a new word needs its three texts in the same places.
 */
const REFUND_TEXTS = {
  退款: ['申请退款', '退款中', '退款完成'],
  售后: ['申请售后', '售后中', '售后完成'],
} as const;

/**
 * The line is wrapped in an object under the name goodsInfo, unlike in onVirtual, which gets the
 * bare line.
 */
type OnLine = (tapped: { goodsInfo: OrderGoodsRecord }) => void;

interface Props {
  goodsList?: OrderGoodsRecord[] | null;
  /** What a refund is called here. */
  desc?: keyof typeof REFUND_TEXTS;
  onGoodsDetail?: OnLine;
  onRefund?: OnLine;
  onRefundDetail?: OnLine;
  /** Write-off codes come with the payment. */
  hasCodes?: boolean;
  onVirtual?: (line: OrderGoodsRecord) => void;
}

/** The lines of an order, each with the ways to its write-off codes and its refund. */
export const OrderGoodsList = ({ goodsList, desc = '退款', hasCodes = true, ...on }: Props) => (
  <View style={styles.list}>
    {(goodsList ?? []).map(line => {
      const goodsInfo = line;
      // A gift can't be sent back on its own: for it inState is false whatever its refund_state,
      // so none of the three refund buttons appears.
      const refundable = line.marketing_activity !== GOODS_TYPES.GIFT;
      // Compares with a single state, so for one line no two of the refund buttons can be shown
      // together.
      const inState = (state: number) => refundable && line.refund_state === state;
      // With desc 售后 the three become 申请售后, 售后中 and 售后完成.
      const [ask, asked, refunded] = REFUND_TEXTS[desc];
      const actions: OrderAction[] = [
        {
          text: '查看核销码',
          shown: hasCodes && line.is_virtual === 1,
          style: styles.code,
          fontStyle: styles.codeText,
          // The handlers are optional, and without one a tap does nothing. A button's being shown
          // does not depend on its handler being there.
          onPress: () => on.onVirtual?.(line),
        },
        { text: ask, shown: inState(LINE_REFUNDS.POSSIBLE), onPress: () => on.onRefund?.({ goodsInfo }) },
        {
          text: asked,
          shown: inState(LINE_REFUNDS.UNDER_WAY),
          // A refund under way and a finished one lead to the same handler; only the text of the
          // button differs.
          onPress: () => on.onRefundDetail?.({ goodsInfo }),
        },
        {
          text: refunded,
          shown: inState(LINE_REFUNDS.FINISHED),
          onPress: () => on.onRefundDetail?.({ goodsInfo }),
        },
      ];
      // The buttons stand beside the Press and not within it, so tapping one does not also open
      // the goods.
      return (
        <View key={line.id} style={styles.line}>
          <Press onPress={() => on.onGoodsDetail?.({ goodsInfo })} style={styles.goods}>
            <ThemeFastImage source={{ uri: line.goods_img }} style={styles.picture} />
            <View style={styles.texts}>
              <Title line={line} />
              <Spec line={line} />
            </View>
            <View style={styles.amounts}>
              <Text style={styles.price}>{`¥${line.goods_price}`}</Text>
              <Text style={styles.num}>{`x ${line.goods_num}`}</Text>
            </View>
          </Press>
          {actions.some(action => action.shown) && <OrderActions actions={actions} />}
        </View>
      );
    })}
  </View>
);

/**
 * The activity is a Text nested in the title, so it flows with it and counts towards the same
 * three lines. For a group purchase the mark has the form [拼团] followed by a space; an ordinary
 * purchase has an empty activity and gets no brackets.
 */
function Title({ line }: { line: OrderGoodsRecord }) {
  const activity = activityText(line.marketing_activity);
  return (
    <Text numberOfLines={3} style={styles.title}>
      {!!activity && <Text style={styles.activity}>{`[${tx(activity)}] `}</Text>}
      {written(line.goods_title)}
    </Text>
  );
}

/**
 * Without a spec there is no Text at all, so the gap between the texts leaves no empty space under
 * the title.
 */
function Spec({ line }: { line: OrderGoodsRecord }) {
  const spec = specText(line);
  return spec ? <Text style={styles.spec}>{written(spec)}</Text> : null;
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  line: { gap: 10, paddingHorizontal: 16, paddingVertical: 12 },
  goods: { flexDirection: 'row', gap: 12 },
  picture: { width: 60, height: 60, borderRadius: 6 },
  texts: { flex: 1, gap: 2 },
  title: { color: colors.text, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  spec: { color: colors.quiet, fontSize: 12, lineHeight: 17 },
  activity: { color: colors.price },
  amounts: { alignItems: 'flex-end', gap: 4 },
  price: { color: colors.text, fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'] },
  num: { color: colors.quiet, fontSize: 13 },
  code: { borderColor: '#ff524d' },
  codeText: { color: '#ff524d' },
});
