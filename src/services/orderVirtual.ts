import type { PagedList, PagingQuery } from '@/store/held';
import { get } from '@/utils/service';

export interface VoucherStore {
  name: string;
  combine_detail: string;
  address: string;
  latitude?: number | string | null;
  longitude?: number | string | null;
}

export interface VirtualOrderRow {
  id: number;
  /** 0 to be used, 1 used. */
  state: number;
  /** Missing where every store redeems it. */
  supplier?: Pick<VoucherStore, 'name'> | null;
  goods_title?: string;
  goods_img?: string;
  goods_num?: number;
}

/** An order whose goods are redeemed in a store, each against its write-off code. */
export interface VirtualOrderInfo {
  id: number;
  package_virtual: { verify_code: string; state: number }[];
  supplier?: VoucherStore | null;
  order: { id: number; sn: string; create_time: number };
  goods_num: number;
  points: number;
}

export const orderVirtualService = {
  /** `state` "0" lists those to be used, "1" the used ones. */
  list: get<PagingQuery, PagedList<VirtualOrderRow>>('/server/orderVirtual/list'),
  info: get<{ id: number }, VirtualOrderInfo>('/server/orderVirtual/info'),
};
