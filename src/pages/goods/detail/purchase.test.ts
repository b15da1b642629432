/*
 * Pins down the rules of the purchase buttons and of the member cards with plain literals. The
 * first two tables feed `purchaseView` one changed input at a time, and the last test runs
 * `getHighestCard` and `getCardDiscountAmount` on small sets of cards.
 */
import type { FormattedSku } from '@/models/shared/goodsRules';
import { getCardDiscountAmount, getHighestCard } from './memberCard';
import { purchaseView } from './purchase';

/**
 * The cast is enough because `purchaseView` reads just these two fields of a SKU.
 */
const sku = (marketing_activity: number, price = '99.90') => ({ marketing_activity, price }) as FormattedSku;
const onSale = { is_on_sale: 1 };

/**
 * A ratio of 80.00 lets coins pay at most 80 percent of the price, and any state but 1 lets them
 * pay nothing.
 */
const mall = (state: number) => ({ state, exchange_ratio: '80.00' });

// The sixth row meets the cap: 80 percent of 99.9 is 79.92, less than the 128 on offer, so 99.9 -
// 79.92 leaves 19.98. In the third row the card spares more than the price, and -20.1 is shown as
// 0.00.
test.each([
  [{ byCard: 0, byCoins: 0 }, undefined, '到手价 ¥99.9'],
  [{ byCard: 49.93, byCoins: 0 }, undefined, '到手价 ¥49.97'],
  [{ byCard: 120, byCoins: 0 }, undefined, '到手价 ¥0.00'],
  [{ byCard: 99.9, byCoins: 0 }, undefined, undefined],
  [{ byCard: 0, byCoins: 20 }, mall(1), '到手价 ¥79.9'],
  [{ byCard: 0, byCoins: 128 }, mall(1), '到手价 ¥19.98'],
  [{ byCard: 0, byCoins: 128 }, mall(0), '到手价 ¥99.9'],
  [undefined, undefined, undefined],
])('with %j to save and coins taken by %j, the price in hand reads %p', (saving, points_mall, sub) =>
  expect(purchaseView({ goods: { ...onSale, points_mall }, sku: sku(0), sale: undefined, saving }).sub).toBe(
    sub,
  ),
);

test.each([
  ['ahead', '暂未开始', true],
  ['running', '立即抢购', false],
  ['ended', '活动已结束', true],
] as const)('a flash sale that is %s offers "%s"', (sale, label, disabled) =>
  expect(purchaseView({ goods: onSale, sku: sku(2), sale, saving: undefined })).toEqual({
    canAdd: false,
    label,
    disabled,
  }),
);

test('only goods off sale are called so', () => {
  const shown = (goods: { is_on_sale?: number }) =>
    purchaseView({ goods, sku: sku(0), sale: undefined, saving: undefined }).label;
  expect([shown({}), shown({ is_on_sale: 0 }), shown(onSale)]).toEqual([
    '商品已下架',
    '商品已下架',
    '积分兑换',
  ]);
});

test('the card that spares most is the one of the lowest rate', () => {
  const card = (id: number, discount_choice: number, discount_rate: string) => ({
    id,
    title: '',
    discount_choice,
    discount_rate,
    free_freight_choice: 0,
  });
  // Card 3 has the lowest rate but is passed over, since its `discount_choice` is not 1.
  const cards = [card(1, 1, '9'), card(2, 1, '8.5'), card(3, 0, '7')];
  expect(getHighestCard(cards)?.id).toBe(2);
  expect(getHighestCard([card(4, 0, '9'), card(5, 0, '8')])?.id).toBe(4);
  // A rate of 8.5 tenths leaves 85 of 100 to pay and spares 15; 0.01 is not above the limit, so it
  // spares 0.
  expect([getCardDiscountAmount('100', '8.5'), getCardDiscountAmount(100, '0.01')]).toEqual([15, 0]);
});
