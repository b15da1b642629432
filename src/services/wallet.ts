import { get, post } from '@/utils/service';

export interface RechargeOrder {
  pay_sn: string;
  [field: string]: unknown;
}

export const assetsRechargeService = {
  /** The amount as the member typed it. */
  create: post<{ amount: string }, RechargeOrder>('/server/assetsRecharge/create'),
};

export const assetsWithdrawalService = {
  list: get('/server/assetsWithdrawal/list'),
  config: get('/server/assetsWithdrawal/config'),
  create: post('/server/assetsWithdrawal/create'),
};
