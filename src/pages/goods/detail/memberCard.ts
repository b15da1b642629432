import type { ShopCard } from '@/services/card';
import type { Amount } from '@/services/goodsRecords';

/** A rate up to this gives no discount. */
const NO_RATE = 0.01;

/** The card with which a member pays least; the first one where none gives a discount. */
export const getHighestCard = (cards: readonly ShopCard[]): ShopCard | undefined =>
  cards
    .filter(card => card.discount_choice === 1)
    .sort((a, b) => Number(a.discount_rate) - Number(b.discount_rate))[0] ?? cards[0];

/** What a card spares its holder; its rate is in tenths of the price. */
export const getCardDiscountAmount = (price: Amount, rate: Amount | undefined): number => {
  const [full, tenths] = [Number(price), Number(rate)];
  return tenths > NO_RATE ? full - (full * tenths) / 10 : 0;
};
