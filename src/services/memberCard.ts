import type { PagedList, PagingQuery } from '@/store/held';
import { fa } from '@/utils/fa';
import type { Asked, ServiceFunction } from '@/utils/service';

const plain =
  (method: 'GET' | 'POST') =>
  <Data extends object, Result = unknown>(url: string): ServiceFunction<Data, Result> =>
  (...[data, options]: Asked<Data>) =>
    fa.request<Result>({ url, method, data: data ?? {}, ...options });

const get = plain('GET');
const post = plain('POST');

/** A membership card on sale. */
export interface MemberCardRecord {
  id: number;
  title: string;
  [field: string]: unknown;
}

/** A membership card that the member holds or held. */
export interface UserCardRecord {
  member_card_user_id: number;
  member_card_id: number;
  title: string;
  status: string;
  valid_time_choice: number;
  expire_start_time: number;
  expire_end_time: number;
  lesson_select_mode: number;
  [field: string]: unknown;
}

export interface UserCardInfo {
  /** The order that paid the card. */
  order?: { payment_code?: string; apple_original_transaction_id?: string };
  [field: string]: unknown;
}

export interface CardOrder {
  pay_sn: string;
  [field: string]: unknown;
}

export const memberCardService = {
  list: get<PagingQuery, PagedList<MemberCardRecord>>('/server/memberCard/list'),
  info: get<{ id: number | string }, MemberCardRecord>('/server/memberCard/info'),
  courseList: get<PagingQuery, PagedList<Record<string, unknown>>>('/server/memberCard/courseList'),
  myCards: get<object, PagedList<UserCardRecord>>('/server/memberCard/myCards'),
  myCard: get<{ member_card_id?: number | string }, UserCardRecord | null>('/server/memberCard/myCard'),
  myCardInfo: get<object>('/server/memberCard/myCardInfo'),
  create: post<{ member_card_id: number | string }, CardOrder>('/server/memberCard/create'),
  renew: post<object>('/server/memberCard/renew'),
  orderList: post<PagingQuery, PagedList<CardOrder>>('/server/memberCard/orderList'),
  userCardList: post<object>('/server/memberCard/userCardList'),
  userCardInfo: get<{ member_card_user_id: number }, UserCardInfo>('/server/memberCard/userCardInfo'),
  applyQuit: post<object>('/server/memberCard/applyQuit'),
};
