import type { ApiResponse } from '@/utils/apiResponse';
import { isRecord } from '@/utils/isRecord';

export interface AppointmentListResult<Item> {
  list: Item[];
  /** How many records match on the server. */
  total: number;
}

export type AppointmentResponse<Result = unknown> = Pick<ApiResponse<Result>, 'code' | 'msg' | 'result'>;

const PAGING_KEYS = ['page', 'pageSize', 'rows', 'row', 'limit'];
const WRAPPERS = ['detail', 'data', 'item', 'record'];

function isListResult(result: Record<string, unknown>): boolean {
  const { list, total } = result;
  const exact = Object.keys(result).sort().join() === 'list,total';
  return exact && Array.isArray(list) && Number.isInteger(total) && Number(total) >= 0;
}

const isDetailResult = (result: Record<string, unknown>) => {
  const [key = '', ...others] = Object.keys(result);
  return others.length > 0 || !WRAPPERS.includes(key);
};

/** Refuses a reply of any other shape than the booking server's own, so that no screen draws half of one. */
export function normalizeAppointmentResponse<Result>(
  reply: unknown,
  mode: 'list' | 'detail' = 'detail',
): AppointmentResponse<Result> {
  if (isRecord(reply) && Object.hasOwn(reply, 'result')) {
    const { code, msg, result } = reply;
    const sound =
      code !== 0 || (isRecord(result) && (mode === 'list' ? isListResult(result) : isDetailResult(result)));
    if (typeof code === 'number' && Number.isInteger(code) && typeof msg === 'string' && sound) {
      return { code, msg, result: result as Result };
    }
  }
  throw new Error('预约服务响应格式错误');
}

/** The fields as they are sent: the store travels as `storeKey`, pages as `_page` and `_limit`. */
export function normalizeAppointmentTransportData(
  fields: Record<string, unknown> = {},
): Record<string, unknown> {
  if (PAGING_KEYS.some(key => Object.hasOwn(fields, key)))
    throw new Error('预约分页参数仅支持 _page 和 _limit');
  const { storeId, externalStoreId: _, storeKey, ...rest } = fields;
  const store = String(storeKey ?? storeId ?? '').trim();
  return store ? { ...rest, storeKey: store } : rest;
}

interface StoreRecord {
  storeKey?: string | number;
  storeId?: string | number;
  id?: string | number;
}

export const appointmentStoreKey = (store?: StoreRecord | null): string =>
  String(store?.storeKey || store?.storeId || store?.id || '');

/** The zone of one of the stores; empty where it is not known. */
export const storeTimeZone = (
  stores: ((StoreRecord & { timeZone?: string }) | undefined)[],
  storeId: string,
): string => stores.find(store => appointmentStoreKey(store) === storeId)?.timeZone ?? '';
