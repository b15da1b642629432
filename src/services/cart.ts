/*
 * Describes the lines of the cart and binds the server calls that read and change them. Adding,
 * editing, ticking and deleting name the goods by `goods_sku_id`, not by the line's own `id`.
 * Deleting and ticking take several at once, adding and editing one.
 */
import type { PagedList } from '@/store/held';
import { get, post } from '@/utils/service';
import type { Amount, SpecEntry } from './goodsRecords';

/**
 * Title, price, picture and stock come with the line, so the cart can be drawn without looking up
 * its goods.
 */
export interface CartRowRecord {
  id: number;
  goods_id: number;
  goods_sku_id: number;
  goods_title: string;
  goods_price: Amount;
  goods_num: number;
  goods_spec: SpecEntry[];
  goods_sku_img: string;
  /** May arrive as text. */
  goods_stock: number | string;
  goods_pay_type?: number;
  goods_weight?: Amount;
  /** 1: ticked for the checkout. */
  is_check: number;
  is_overseas: number;
  is_virtual: number;
}

/**
 * Shared by `add` and `edit`, which read `quantity` differently: a line of 2 edited with 3 holds
 * 3, not 5.
 */
export interface CartChange {
  goods_sku_id: number;
  quantity: number;
}

export const cartService = {
  /** The whole cart, or the lines of `ids`. */
  list: post<{ ids?: number[] }, PagedList<CartRowRecord>>('/server/cart/list'),
  add: post<CartChange>('/server/cart/add'),
  /** Sets the quantity. */
  edit: post<CartChange>('/server/cart/edit'),
  del: post<{ goods_sku_ids: number[] }>('/server/cart/del'),
  exist: get<{ goods_sku_id: number }, { state: boolean | number | string }>('/server/cart/exist'),
  info: get<{ goods_sku_id: number }, CartRowRecord>('/server/cart/info'),
  check: post<{ goods_sku_ids: number[]; is_check: number }>('/server/cart/check'),
  destroy: post('/server/cart/destroy'),
  totalNum: get<object, { total_num: number }>('/server/cart/totalNum'),
  usefulPoints: post('/server/cart/usefulPoints'),
};
