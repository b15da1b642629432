import { get } from '@/utils/service';

export interface WithdrawalRecord {
  id: number;
  /** 0 in progress, 1 paid out, 2 failed. */
  payment_state: number;
  amount: number | string;
  bank_name: string;
  bank_no: string;
  bank_user: string;
  /** Unix seconds. */
  create_time: number;
  payment_time: number;
  sn: string;
  /** Why it failed. */
  remark: string;
}

export const withdrawalService = {
  info: get<{ id: number | string }, WithdrawalRecord>('/server/assetswithdrawal/info'),
};
