/*
 * Pins down which prices a card shows, the order of title tags and the trimming of ratios.
 */
import { GoodsItemUtils, Ratio, Tags } from './goodsItem';

// A sale price counts only while its flag is set and it is above zero, so '0.00' keeps 80 and 100.
// The '59' stays a string, as it was given.
test.each([
  [{ seckill_is_show: 1, seckill_price: '59' }, ['59', 80]],
  [{ seckill_is_show: 1, seckill_price: '0.00' }, [80, 100]],
  [{ seckill_is_show: 0, seckill_price: '59' }, [80, 100]],
  [undefined, [80, 100]],
])('the prices of a card with %j', (extend, expected) => {
  const card = new GoodsItemUtils({ price: 80, line_price: 100, extend });
  card.matchLowestPrice();
  expect([card.getPrice(), card.getLinePrice()]).toEqual(expected);
});

test('the flash sale leads the tags of a title', () => {
  const both = { seckill_is_show: 1, is_overseas: 1 };
  expect(Tags.forTitle(both).map(tag => tag.text)).toEqual([' 秒杀 ', ' 海外直邮 ']);
  expect(Tags.forTitle(both, ['seckill']).map(tag => tag.text)).toEqual([' 海外直邮 ']);
});

test.each([
  ['80.00', '80'],
  ['66.0', '66'],
  ['12.50', '12.5'],
  ['12.05', '12.05'],
  ['80', '80'],
])('the ratio %s is %s', (ratio, simple) => expect(Ratio.simple(ratio)).toBe(simple));
