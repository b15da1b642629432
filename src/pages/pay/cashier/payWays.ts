import type { Amount } from '@/services/goodsRecords';

export type PayWay = 'balance' | 'wechat';

const fen = (amount: Amount) => Math.round(Number(amount) * 100);

export interface PayWays {
  ways: [PayWay, ...PayWay[]];
  /** What the balance can pay beside WeChat, in yuan; 0 where it pays all or nothing. */
  part: number;
  /** What is left to WeChat then. */
  rest: number;
}

/** How an amount can be paid; the balance is undefined until it is known. */
export function payWays(amount: Amount, balance: Amount = 0): PayWays {
  const [due, held] = [fen(amount), Math.max(0, fen(balance))];
  // WeChat takes no payment of nothing.
  if (due === 0) return { ways: ['balance'], part: 0, rest: 0 };
  if (held >= due) return { ways: ['balance', 'wechat'], part: 0, rest: due / 100 };
  return { ways: ['wechat'], part: held / 100, rest: (due - held) / 100 };
}
