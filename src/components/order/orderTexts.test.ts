/*
 * Checks the texts for states, activities and amounts against plain numbers, so a changed constant
 * behind them fails here too.
 */
import { activityText, amountText, orderStateText } from './orderTexts';

test.each([
  [0, true, '已取消'],
  [10, true, '等待付款'],
  [10, false, '已超时'],
  [20, false, '待发货'],
  [30, false, '已发货'],
  [40, false, '已完成'],
  [99, true, ''],
])('state %i, payable %s: %s', (state, canPay, text) => {
  expect(orderStateText(state, canPay)).toBe(text);
});

// An unknown activity such as 5 gives an empty text, just as a missing one does.
test('only what is no ordinary purchase is marked', () => {
  expect([undefined, 0, 1, 2, 3, 4, 5].map(activityText)).toEqual([
    '',
    '',
    '拼团',
    '秒杀',
    '赠品',
    '塔币兑换',
    '',
  ]);
});

// Each case names only what differs from an unpaid order in state 10, which the spread below lays
// over the base.
test.each([
  ['to be paid', { if_cancel: 1 }, '需付款'],
  ['cancelled unpaid', { state: 0 }, '订单金额'],
  ['cancelled and paid back', { state: 0, payment_time: 1 }, '实付款'],
  ['sent', { state: 30 }, '实付款'],
  ['paid, though the studio does not know yet', { isConfirming: true }, '实付款'],
])('the amount of an order that is %s', (_, order, text) => {
  expect(amountText({ state: 10, payment_time: 0, ...order })).toBe(text);
});
