/*
 * Runs amounts and balances, as strings, numbers or nothing, through the split between balance and
 * WeChat.
 */
import { payWays } from './payWays';

test.each([
  ['99.90', '99.90', { ways: ['balance', 'wechat'], part: 0 }],
  ['100.10', 79.5, { ways: ['wechat'], part: 79.5, rest: 20.6 }],
  ['100.00', 0, { ways: ['wechat'], part: 0, rest: 100 }],
  ['0.00', undefined, { ways: ['balance'], part: 0 }],
  [100, undefined, { ways: ['wechat'], part: 0, rest: 100 }],
])('%s with a balance of %s', (amount, balance, expected) => {
  // 100.10 against 79.5 is 10010 - 7950 = 2060 fen, so 20.6 is left to WeChat.
  expect(payWays(amount, balance)).toMatchObject(expected);
});
