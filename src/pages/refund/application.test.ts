/*
 * Checks the pure rules behind the refund form: what is required, what is sent and how much money
 * comes back.
 */
import type { OrderGoodsInfo } from '@/services/order';
import { applicationOf, moneyBack, whatIsMissing } from './application';

/**
 * The spaces around the explanation are there to show that it is trimmed.
 */
const draft = { reason: '质量问题', arrival: '已收到货', explanation: ' 开胶 ', images: ['/a.jpg'] };
const nothing = { reason: '', arrival: '', explanation: '', images: [] };

// 已收到货 is second in ARRIVALS, so it is sent as 2.
test('a return says whether the goods have arrived', () => {
  expect(applicationOf(draft, { id: 7, refund_type: 2 })).toEqual({
    refund_type: 2,
    order_goods_id: 7,
    reason: '质量问题',
    user_explain: '开胶',
    images: ['/a.jpg'],
    user_receive: 2,
  });
  expect(whatIsMissing({ ...draft, arrival: '' }, 2)).toBe('请选择货物状态');
});

test('money alone needs a reason only', () => {
  expect(whatIsMissing(nothing, 1)).toBe('请选择退款原因');
  const asked = { ...nothing, reason: '其他' };
  expect(whatIsMissing(asked, 1)).toBeUndefined();
  // Tests for the key itself, because toEqual would let a user_receive of undefined pass.
  expect('user_receive' in applicationOf(asked, { id: 7, refund_type: 1 })).toBe(false);
});

// '0.00' is a truthy string, so this row fails if the revised price is tested without turning it
// into a number.
test.each([
  ['0.00', '295.20'],
  ['280.00', '280.00'],
])('what was paid comes back, with a price revised to %s: %s', (goods_revise_price, money) => {
  const line = { goods_price: '328.00', goods_pay_price: '295.20', goods_revise_price };
  expect(moneyBack(line as OrderGoodsInfo).money).toBe(money);
});
