/*
 * Lists what makes up the cost of an order, one row per amount, and closes with the total under a
 * line. Nothing is added up here: the amounts and the total are written as they are given, and the
 * signs are only text. The goods total and freight have a row in each case, the others only when
 * they apply.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { Amount } from '@/services/goodsRecords';
import type { OrderDiscount } from '@/services/order';

/**
 * An Amount can be text such as '0.00', so comparing it with an empty value would not tell whether
 * there is anything to show.
 */
interface Props {
  goodsTotal?: Amount;
  freight?: Amount;
  /** What came from the balance. */
  payBalance?: Amount;
  discount?: OrderDiscount | null;
  presentPoints?: Amount;
  pointsExchangeUsePoints?: number;
  /** 1: the shop has set another amount. */
  isRevise?: number;
  reviseAmount?: Amount;
  totalText?: string;
  totalCost?: Amount;
}

/**
 * Number('0.00') is 0 and Number(undefined) is NaN, and neither is above 0, so both hide their
 * row; '12.50' shows it.
 */
const isSome = (amount: Amount | undefined) => Number(amount) > 0;

export function OrderCostList({
  goodsTotal = '',
  freight = '',
  payBalance = '0.00',
  discount,
  presentPoints = 0,
  pointsExchangeUsePoints = 0,
  isRevise = 0,
  reviseAmount = '0.00',
  totalText = '',
  totalCost = '',
}: Props) {
  // The fallback is needed for null, which a default in the parameter list would not catch. With
  // an empty object the four amounts are undefined and their rows stay hidden.
  const { member_amount, reward_amount, coupon_amount, points_amount } = discount ?? {};
  // The label also serves as the React key, so two rows must not share one. A value may be
  // undefined only where isSome guards the row, or the word undefined would be written after the
  // sign.
  const rows: [label: string, sign: string, value: Amount | undefined, shown: boolean][] = [
    ['商品总额：', '¥', goodsTotal, true],
    ['运费：', '¥', freight, true],
    ['学分兑换：', '¥', payBalance, isSome(payBalance)],
    ['会员卡抵扣：', '- ¥', member_amount, isSome(member_amount)],
    ['满减抵扣：', '- ¥', reward_amount, isSome(reward_amount)],
    ['优惠券抵扣：', '- ¥', coupon_amount, isSome(coupon_amount)],
    ['积分抵扣：', '- ¥', points_amount, isSome(points_amount)],
    ['预计获得积分：', '+ ', presentPoints, isSome(presentPoints)],
    ['塔币兑换：', '- ', pointsExchangeUsePoints, isSome(pointsExchangeUsePoints)],
    ['商家改价后：', '¥', reviseAmount, isRevise === 1],
  ];
  return (
    <View style={styles.block}>
      {rows.map(
        ([label, sign, value, shown]) =>
          shown && (
            <View key={label} style={styles.row}>
              <Text style={styles.label}>{label}</Text>
              <Text style={styles.value}>{`${sign}${value}`}</Text>
            </View>
          ),
      )}
      <View style={styles.total}>
        <Text style={styles.label}>{`${totalText}：`}</Text>
        <Text style={styles.cost}>{`¥${totalCost}`}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: 8, paddingHorizontal: 16, paddingVertical: 14, backgroundColor: colors.white },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { color: colors.text, fontSize: 14, lineHeight: 20 },
  value: { color: colors.text, fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'] },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    marginTop: 4,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.line,
  },
  cost: { color: colors.price, fontSize: 17, fontWeight: '600' },
});
