/*
 * Serves a member's money, points, recharge and withdrawal records, and takes new recharges and
 * withdrawals. A recharge changes nothing in the wallet at once: it opens a payment, and the
 * callback given to that payment adds the money and the record. A withdrawal takes the money and
 * stores its record within the request.
 */
import { now } from '../data/clock.ts';
import { payments } from '../data/payments.ts';
import { wallets } from '../data/wallets.ts';
import { type Area, paged, Refusal, text } from '../studio.ts';

/**
 * Allows one to six digits and at most two decimals. "12.5" gives 12.5, while "1e3", "-5" and
 * "1234567" fall to 0 and are refused just as "0.00" is.
 */
function readAmount(value: unknown): number {
  const amount = /^\d{1,6}(\.\d{1,2})?$/.test(text(value)) ? Number(value) : 0;
  if (amount <= 0) throw new Refusal(1, '请输入正确的金额');
  return amount;
}

const ofType = <Row extends { type: number }>(rows: Row[], type: unknown) =>
  rows.filter(row => !text(type) || row.type === Number(type));

const wallet: Area = studio => {
  const walletOf = studio.use(wallets);

  return {
    'GET /server/assets/list': ({ data, member }) => paged(ofType(walletOf(member()).money, data.type), data),
    'GET /server/pointsLog/list': ({ data, member }) =>
      paged(ofType(walletOf(member()).pointsLog, data.type), data),

    'GET /server/assetsRecharge/list': ({ data, member }) => paged(walletOf(member()).recharges, data),
    'POST /server/assetsRecharge/create': ({ data, member }) => {
      const payer = member();
      const own = walletOf(payer);
      const amount = readAmount(data.amount);
      // The callback reads `payment`, so it must not run before `open` has returned; until then
      // the constant has no value and reading it throws.
      const payment = studio.use(payments).open('assets_recharge', payer, amount, () => {
        own.addMoney(amount, '学分充值');
        const record = { id: own.recharges.length + 1, sn: payment.pay_sn, create_time: now() };
        own.recharges.unshift({ ...record, amount: amount.toFixed(2) });
      });
      return { pay_sn: payment.pay_sn, amount: amount.toFixed(2) };
    },

    'POST /server/assetsWithdrawal/create': ({ data, member }) => {
      const own = walletOf(member());
      const amount = readAmount(data.amount);
      own.addMoney(-amount, '提现到银行卡');
      // Counted before the insert, so with two records stored the next id is 3. This stays unique
      // as long as no record is removed.
      const id = own.withdrawals.length + 1;
      const bank = {
        bank_name: text(data.bank_name),
        bank_no: text(data.bank_no),
        bank_user: text(data.bank_user),
      };
      own.withdrawals.unshift({
        id,
        sn: `TX${now()}${id}`,
        payment_state: 0,
        amount: amount.toFixed(2),
        ...bank,
        create_time: now(),
        payment_time: 0,
        remark: '',
      });
      return { id };
    },
    'GET /server/assetswithdrawal/info': ({ data, member }) => {
      const found = walletOf(member()).withdrawals.find(one => one.id === Number(data.id));
      if (!found) throw new Refusal(1, '提现记录不存在');
      return found;
    },
  };
};

export default wallet;
