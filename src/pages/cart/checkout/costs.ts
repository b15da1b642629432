/*
 * Turns a price calculation into the titled rows of a cost list: the goods total first, freight
 * only when the order is sent, then the reductions that apply.
 */
import { yuan } from '@/components/price/amount';
import type { Cost } from '@/pages/cart/shared/CheckoutScreen';
import type { OrderCalculation } from '@/services/buy';
import type { Amount } from '@/services/goodsRecords';

/**
 * Gives an array so that the caller can spread it: a missing or zero amount adds no row, and 5
 * adds one with "- ¥5".
 */
const reduction = (title: string, amount: Amount = 0): Cost[] =>
  Number(amount) > 0 ? [{ title, value: `- ¥${amount}` }] : [];

/** What the price is made of, as the shop has told it. */
export function costsOf(price: OrderCalculation | undefined, isSent: boolean): Cost[] {
  // With no price yet all three are undefined, so no reduction adds a row.
  const { discount, goods_amount, pay_freight_fee } = price ?? {};
  return [
    { title: '商品总额', value: yuan(goods_amount) },
    ...(isSent ? [{ title: '运费', value: `+ ${yuan(pay_freight_fee)}` }] : []),
    ...reduction('会员折扣', discount?.member_amount),
    ...(discount?.reward_amount_list ?? []).map(({ reward_amount }) => ({
      title: '满立减',
      value: `- ¥${reward_amount}`,
    })),
    ...reduction('优惠券', discount?.coupon_amount),
    ...reduction('塔币折扣', discount?.points_amount),
  ];
}
