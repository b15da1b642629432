import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';

/** Times are unix seconds. */
export interface RefundRecord {
  id: number;
  refund_sn: string;
  order_goods_id: number;
  goods_id: number;
  goods_title: string;
  goods_img: string;
  goods_spec_string: string;
  goods_num: number;
  /** 1: money only, 2: the goods go back. */
  refund_type: number;
  /** 0 waiting, 20 agreed, 30 refunded, 50 withdrawn, 51 closed by the receipt of the order. */
  handle_state: number;
  is_close: number;
  /** Of returned goods: 1 awaited, 2 received by the shop. */
  receive: number;
  create_time: number;
  handle_time: number;
  handle_expiry_time: number;
  /** Until when the goods are to be sent back; 0 for no such time. */
  send_expiry_time: number;
  /** 0 until the return shipment was filled in. */
  tracking_time: number;
  tracking_company: string;
  tracking_no: string;
  tracking_phone: string;
  refund_amount: string;
  user_reason: string;
}

export interface RefundApplication {
  refund_type: number;
  order_goods_id: number;
  /** The `title` of a reason of the list. */
  reason: string;
  user_explain?: string;
  images?: string[];
  /** Of a return: 1 the goods did not arrive, 2 they did. */
  user_receive?: number;
}

interface ReturnShipment {
  id: number;
  tracking_company: string;
  tracking_no: string;
  tracking_phone: string;
  tracking_explain?: string;
  tracking_images?: string[];
}

export const refundService = {
  reasonList: get<{ refund_type: number }, PagedList<{ id?: number; title: string }>>(
    '/server/orderrefund/reasonList',
  ),
  apply: post<RefundApplication>('/server/orderrefund/apply'),
  list: get<PagingQuery, PagedList<RefundRecord>>('/server/orderRefund/list'),
  info: get<{ id: number }, RefundRecord>('/server/orderrefund/info'),
  setTrackingNo: post<ReturnShipment>('/server/orderrefund/setTrackingNo'),
  revoke: post<{ id: number }>('/server/orderrefund/revoke'),
};
