/*
 * Keeps a wallet for each member in memory: money, points and the logs that explain them, newest
 * entry first. The sample member starts with an invented history, others with an empty wallet.
 * addMoney() and addPoints() change a total and its log together, and refuse before touching
 * either.
 */
import { type Member, Refusal, SAMPLE_MEMBER, type Studio } from '../studio.ts';
import { DAY, HOUR, now } from './clock.ts';

interface Entry {
  id: number;
  msg: string;
  create_time: number;
  /** 1 received, 2 spent; what was spent counts below 0. */
  type: number;
}

export interface Withdrawal {
  id: number;
  sn: string;
  payment_state: number;
  amount: string;
  bank_name: string;
  bank_no: string;
  bank_user: string;
  create_time: number;
  payment_time: number;
  remark: string;
}

const entry = (id: number, msg: string, size: number, age: number): Entry => ({
  id,
  msg,
  create_time: now() - age * DAY,
  type: size > 0 ? 1 : 2,
});

/**
 * Message, size and age in days, newest first. The sizes add up to 368.5, the balance that
 * sample() sets by hand, so change both together.
 */
const MONEY: [string, number, number][] = [
  ['商城订单支付', -158, 0],
  ['提现到银行卡', -50, 1],
  ['商城订单支付', -336, 6],
  ['学分充值', 800, 12],
  ['商城订单支付', -199, 30],
  ['商城订单支付', -468, 40],
  ['提现到银行卡', -100, 46],
  ['学分充值', 800, 61],
  ['学分充值', 79.5, 130],
];

const WEEKLY: [string, number][] = [
  ['每日打卡奖励', 5],
  ['参加「成人芭蕾零基础」课程', 20],
  ['分享文章奖励', 3],
  ['兑换「足尖鞋护垫」', -60],
  ['课程评论奖励', 5],
];

class Wallet {
  balance = 0;
  points = 0;
  /** Points that are still being settled. */
  presentPoints = 0;
  money: (Entry & { amount: number })[] = [];
  pointsLog: (Entry & { points: number })[] = [];
  recharges: { id: number; sn: string; create_time: number; amount: string }[] = [];
  withdrawals: Withdrawal[] = [];

  /** Adds to the balance; below 0 it spends, and refuses what the balance does not hold. */
  addMoney(amount: number, msg: string) {
    if (this.balance + amount < 0) throw new Refusal(1, '余额不足');
    // Rounds to cents, or sums such as 0.1 + 0.2 would leave stray digits in the balance.
    this.balance = Math.round((this.balance + amount) * 100) / 100;
    // The id comes from the length before the entry goes in: after the nine sample entries the
    // next is 10.
    this.money.unshift({ ...entry(this.money.length + 1, msg, amount, 0), amount });
  }

  addPoints(points: number, msg: string) {
    if (this.points + points < 0) throw new Refusal(1, '积分不足');
    this.points += points;
    this.pointsLog.unshift({ ...entry(this.pointsLog.length + 1, msg, points, 0), points });
  }
}

function sample(): Wallet {
  const wallet = new Wallet();
  wallet.balance = 368.5;
  wallet.points = 1280;
  wallet.presentPoints = 60;
  wallet.money = MONEY.map(([msg, amount, age], i) => ({
    ...entry(MONEY.length - i, msg, amount, age),
    amount,
  }));
  // Repeats the five samples over 28 entries, one every second day, from 1 to 55 days ago.
  wallet.pointsLog = Array.from({ length: 28 }, (_, i) => {
    const [msg, points] = WEEKLY[i % WEEKLY.length] ?? ['', 0];
    return { ...entry(28 - i, msg, points, i * 2 + 1), points };
  });
  // Ages and amounts match the three top-ups in MONEY.
  wallet.recharges = [12, 61, 130].map((age, i) => ({
    id: 3 - i,
    sn: `CZ20260${3 - i}18093${i}7`,
    create_time: now() - age * DAY,
    amount: ['800.00', '800.00', '79.50'][i] ?? '',
  }));
  const bank = { bank_name: '招商银行', bank_no: '6214 **** **** 5678', bank_user: '林小舞' };
  // The first two match the withdrawals in MONEY; only payment_state 1 gets a payment_time, two
  // hours after the request.
  wallet.withdrawals = [
    { id: 3, payment_state: 0, amount: '50.00', age: 1, remark: '' },
    { id: 2, payment_state: 1, amount: '100.00', age: 46, remark: '' },
    { id: 1, payment_state: 2, amount: '80.00', age: 90, remark: '户名与银行卡不符，请核对后重新申请' },
  ].map(({ age, ...one }) => ({
    ...one,
    ...bank,
    sn: `TX2026${String(one.id).padStart(8, '0')}`,
    create_time: now() - age * DAY,
    payment_time: one.payment_state === 1 ? now() - age * DAY + 2 * HOUR : 0,
  }));
  return wallet;
}

/** The wallet of a member: money, points and what has moved them. */
export const wallets = (_studio: Studio) => {
  const all = new Map([[SAMPLE_MEMBER.id, sample()]]);
  return (member: Member): Wallet => {
    const found = all.get(member.id) ?? new Wallet();
    // Stores a new wallet at once, so that later calls change the same one.
    all.set(member.id, found);
    return found;
  };
};
