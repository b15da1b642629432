import { activityText, orderStateText } from './orderTexts';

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
