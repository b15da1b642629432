import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';

export interface AddressRecord {
  /** Missing or 0 when there is no address. */
  id: number;
  truename: string;
  mobile_phone: string;
  type: string;
  /** A region of the third level. */
  area_id: number;
  address: string;
  is_default: number;
  /** Asked for when goods come from abroad. */
  idcard?: string;
  /** The names of the regions, joined by blanks. */
  combine_detail: string;
}

export type AddressForm = Omit<AddressRecord, 'id' | 'combine_detail'>;

export const addressService = {
  list: get<PagingQuery, PagedList<AddressRecord>>('/server/address/list'),
  info: get<{ id: number }, AddressRecord>('/server/address/info'),
  add: post<AddressForm>('/server/address/add'),
  edit: post<AddressForm & { id: number }>('/server/address/edit'),
  del: post<{ id: number }>('/server/address/del'),
  types: get('/server/address/types'),
  getDefault: get<object, Partial<AddressRecord>>('/server/address/default'),
  setDefault: post<{ id: number }>('/server/address/setDefault'),
  /** Where goods are picked up that are not sent. */
  selfPickUp: get<object, { info: Partial<AddressRecord> }>('/server/address/selfPickUp'),
};
