import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';
import type { Amount } from './goodsRecords';

export interface RechargeOrder {
  pay_sn: string;
  [field: string]: unknown;
}

/** Times are unix seconds. */
export interface RechargeRecord {
  id: number;
  sn: string;
  create_time: number;
  amount: Amount;
}

interface LogEntry {
  id: number;
  msg: string;
  create_time: number;
  /** 1 received, 2 spent. */
  type: number;
}

/** What has moved the member's money. */
export type AssetsLogEntry = LogEntry & { amount: Amount };
/** What has moved the member's coins; what was spent is below 0. */
export type PointsLogEntry = LogEntry & { points: number | string };

type LogQuery = PagingQuery & { type?: number };

export const assetsRechargeService = {
  list: get<PagingQuery, PagedList<RechargeRecord>>('/server/assetsRecharge/list'),
  /** The amount as the member typed it. */
  create: post<{ amount: string }, RechargeOrder>('/server/assetsRecharge/create'),
};

export const walletService = {
  money: get<LogQuery, PagedList<AssetsLogEntry>>('/server/assets/list'),
  points: get<LogQuery, PagedList<PointsLogEntry>>('/server/pointsLog/list'),
};

export const assetsWithdrawalService = {
  list: get('/server/assetsWithdrawal/list'),
  config: get('/server/assetsWithdrawal/config'),
  create: post('/server/assetsWithdrawal/create'),
};
