import type { Member, Studio } from '../../studio.ts';
import { heldCards } from '../cards.ts';
import { wallets } from '../wallets.ts';
import type { CartLine } from './carts.ts';
import { coupons, type HeldCoupon } from './coupons.ts';
import type { Sku } from './goods.ts';
import { COINS_A_YUAN, money, round, sum } from './values.ts';

/** What an order costs, in yuan, and the coins that it takes. */
export interface Bill {
  goods: number;
  freight: { template: number; unified: number };
  discount: { member: number; reward: number[]; coupon: number; points: number };
  coins: number;
  pay: number;
}

const REWARDS = [
  { from: 599, reduce: 50 },
  { from: 299, reduce: 20 },
];
const FREE_FREIGHT_FROM = 199;

/** Heavy goods go by weight, the others at one price, which large orders and some cards are spared. */
export function freightOf(lines: { sku: Sku; num: number }[], worth: number, spared: boolean) {
  const sent = lines.filter(({ sku }) => !sku.goods.sample.virtual);
  const kilograms = sum(sent.map(({ sku, num }) => (sku.goods.sample.weight ?? 0) * num));
  const unified = sent.some(({ sku }) => !sku.goods.sample.weight) && worth < FREE_FREIGHT_FROM;
  return {
    template: spared || kilograms === 0 ? 0 : 8 + Math.ceil(Math.max(0, kilograms - 1)) * 2,
    unified: spared || !unified ? 0 : 10,
  };
}

export const freightFields = ({ freight }: Pick<Bill, 'freight'>) => ({
  pay_freight_fee: money(freight.template + freight.unified),
  freight_template_fee: money(freight.template),
  freight_unified_fee: money(freight.unified),
  goods_freight_list: [],
});

/** What an order costs on which nothing is taken off; `cash` is the part of the goods that is paid in money. */
export const plainBill = (
  goods: number,
  freight: Bill['freight'],
  { cash = goods, coins = 0 } = {},
): Bill => ({
  goods,
  freight,
  discount: { member: 0, reward: [], coupon: 0, points: 0 },
  coins,
  pay: round(cash + freight.template + freight.unified),
});

export function cardOf(studio: Studio, member: Member) {
  return studio.use(heldCards).current(member)?.card;
}

/** What a membership card takes off an amount. */
export const cardDiscount = (
  amount: number,
  card: { discount_choice: number; discount_rate: string } | undefined,
) => (card?.discount_choice === 1 ? round(amount * (1 - Number(card.discount_rate) / 10)) : 0);

/** Takes off the card's discount, then the shop's reduction, the coupon and last the coins. */
export function priceCart(
  studio: Studio,
  member: Member,
  lines: CartLine[],
  { coupon, withCoins }: { coupon: HeldCoupon | undefined; withCoins: boolean },
): Bill {
  const amounts = lines.map(({ sku, num }) => ({ goods: sku.goods, amount: sku.price * num }));
  const goods = round(sum(amounts.map(line => line.amount)));
  const card = cardOf(studio, member);
  let rest = goods;
  const take = (amount: number) => {
    const taken = round(Math.min(amount, rest));
    rest = round(rest - taken);
    return taken;
  };
  const discount = {
    member: take(cardDiscount(goods, card)),
    reward: REWARDS.filter(({ from }) => rest >= from)
      .slice(0, 1)
      .map(({ reduce }) => take(reduce)),
    coupon: coupon ? take(studio.use(coupons).worth(coupon, amounts)) : 0,
    points: 0,
  };
  const payable = sum(amounts.map(line => (line.amount * (line.goods.sample.points ?? 0)) / 100));
  const coins = withCoins
    ? Math.floor(Math.min(studio.use(wallets)(member).points, Math.min(payable, rest) * COINS_A_YUAN))
    : 0;
  discount.points = take(coins / COINS_A_YUAN);
  const freight = freightOf(lines, rest, card?.free_freight_choice === 1);
  return { goods, freight, discount, coins, pay: round(rest + freight.template + freight.unified) };
}
