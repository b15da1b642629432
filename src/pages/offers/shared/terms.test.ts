/*
 * Pins down the rules for offers: how a price splits into coins and cash, which entry holds for a
 * SKU, whom a card entitles and how many units are left.
 */
import { Amount } from '@/components/price/amount';
import { exchangePrice, isEntitled, termsOf, unitsLeft } from './terms';

// In the third row 125 × 33 / 100 is 41.25, rounded to 41 coins, and 9.98 × 67 is 668.66, cut to
// 668 cents. The fourth shows the two ways apart: 62.5 coins go up to 63, but 499.5 cents go down
// to 499.
test.each<[price: number | string, worth: number, ratio: number | string, coins: number, cash: string]>([
  [10, 1000, 33, 330, '6.70'],
  ['19.90', 199, '30', 60, '13.93'],
  [9.98, 125, 33, 41, '6.68'],
  [9.99, 125, 50, 63, '4.99'],
  [58, 125, 50, 63, '29.00'],
  [29, 290, '100', 290, '0.00'],
  [29, 290, '0', 0, '29.00'],
])('%s yuan worth %s coins, %s %% of them in coins', (price, worth_points, exchange_ratio, coins, cash) => {
  const found = exchangePrice({ price }, { worth_points, exchange_ratio });
  expect([found.coins, Amount.overFormat(found.cash)]).toEqual([coins, cash]);
});

test('the last terms of a SKU hold, and ids of another type are others', () => {
  // Equal in content but two objects, so toBe can tell which of them was returned.
  const [first, last] = [{ goods_sku_id: 7 }, { goods_sku_id: 7 }];
  expect(termsOf([first, last, { goods_sku_id: 8 }], { id: 7 })).toBe(last);
  expect(termsOf([JSON.parse('{"goods_sku_id":"7"}')], { id: 7 })).toBeUndefined();
});

test('only the cards of an offer entitle to it', () => {
  expect(isEntitled({ member_card_ids: [] }, null)).toBe(true);
  expect(isEntitled({ member_card_ids: [1, 4] }, { id: 4 })).toBe(true);
  expect(isEntitled({ member_card_ids: [1, 4] }, { id: 2 })).toBe(false);
  expect(isEntitled({ member_card_ids: [1, 4] }, null)).toBe(false);
});

test('a limit is reached at its number and above it', () => {
  expect([unitsLeft(2, 1), unitsLeft(2, 2), unitsLeft(2, 3), unitsLeft(0, 9)]).toEqual([1, 0, 0, Infinity]);
});
