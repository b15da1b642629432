import { openPayments } from '@/pages/pay/shared/openPayments';
import { ended, type Payment, payByWechat } from '@/pages/pay/shared/payments';
import type { Amount } from '@/services/goodsRecords';
import { userService } from '@/services/user';
import { assetsRechargeService, type RechargeRecord } from '@/services/wallet';
import { type ApiResponse, mapResult, reasonOf, succeeded, success } from '@/utils/apiResponse';

/** What the studio holds and has noted of the member's money. */
interface Account {
  balance: Amount;
  recharges: Pick<RechargeRecord, 'id' | 'amount'>[];
}

/** A payment that was begun, with the account before it. */
interface Begun {
  amount: string;
  before: Account;
}

const WHAT = 'recharge';
const openRecharges = openPayments<Begun>('openRecharges');

async function readAccount(): Promise<ApiResponse<Account>> {
  const [assets, records] = await Promise.all([
    userService.assetsInfo(),
    assetsRechargeService.list({ page: 1, rows: 20 }),
  ]);
  if (!succeeded(assets)) return { ...assets, result: null };
  const { balance } = assets.result;
  return mapResult(records, ({ list }) => ({
    balance,
    recharges: list.map(({ id, amount }) => ({ id, amount })),
  }));
}

const fen = (amount: Amount) => Math.round(Number(amount) * 100);

/** No endpoint tells of one recharge: it has arrived when there is a new record of it, or the money itself. */
export function hasArrived({ amount, before }: Begun, now: Account): boolean {
  const known = new Set(before.recharges.map(record => record.id));
  return (
    fen(now.balance) - fen(before.balance) >= fen(amount) ||
    now.recharges.some(record => !known.has(record.id) && fen(record.amount) === fen(amount))
  );
}

export interface OpenRecharge {
  amount: string;
  arrived: boolean;
}

/** The last recharge while its end isn't known; once it has arrived, this is told one time. */
export async function findOpenRecharge(): Promise<ApiResponse<OpenRecharge | null>> {
  const open = openRecharges();
  const begun = await open.find(WHAT);
  if (!begun) return success(null);
  const reply = mapResult(await readAccount(), now => ({
    amount: begun.amount,
    arrived: hasArrived(begun, now),
  }));
  if (!reply.result?.arrived) return reply;
  await open.keep(WHAT, undefined);
  return ended(reply);
}

const ASKED = 5;
const PAUSE = 1500;

/** The studio learns of a payment from WeChat, which can take a moment. */
async function arrives(begun: Begun, asked: number): Promise<boolean> {
  const now = await readAccount();
  if (succeeded(now) && hasArrived(begun, now.result)) return true;
  if (asked <= 1) return false;
  await new Promise(done => setTimeout(done, PAUSE));
  return arrives(begun, asked - 1);
}

/** Pays money in by WeChat. */
export async function recharge(amount: string): Promise<Payment> {
  const open = openRecharges();
  const order = await assetsRechargeService.create({ amount });
  if (!succeeded(order)) return { paid: false, reason: reasonOf(order), refused: true };
  const before = await readAccount();
  if (!succeeded(before)) return { paid: false, reason: reasonOf(before), refused: true };
  const begun = { amount, before: before.result };
  await open.keep(WHAT, begun);
  const payment = await payByWechat('assets_recharge', order.result.pay_sn);
  const arrived = (payment.paid || !!payment.reason) && (await arrives(begun, payment.unsure ? ASKED : 1));
  if (arrived || !(payment.paid || payment.unsure)) await open.keep(WHAT, undefined);
  return arrived ? ended({ paid: true }) : payment;
}
