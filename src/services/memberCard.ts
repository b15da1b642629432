import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';
import type { Amount } from './goodsRecords';
import type { LessonRecord } from './lesson';

/** What a card opens of the music. */
export interface MusicBenefits {
  scope: 'all' | 'free' | 'albums';
  /** By the keys of the music's rights; a `limit` of 0 is none. */
  capabilities: Partial<Record<string, { limit: number; tracks_per_list?: number }>>;
}

/** What a membership card is and gives, whether it is on sale or held. */
export interface CardTerms {
  title: string;
  img?: string;
  description?: string;
  /** Written with the studio's editor. */
  content?: string;
  /** 1 holds for good, 2 for a time. */
  valid_time_choice?: number;
  /** 1 all lessons, 2 by category, else by lesson. */
  lesson_select_mode?: number;
  /** 1 when it gives a discount in the shop, whose rate is in tenths of the price. */
  discount_choice?: number;
  discount_rate?: Amount;
  free_freight_choice?: number;
  music_benefits?: MusicBenefits | null;
}

/** A membership card on sale. */
export interface MemberCardRecord extends CardTerms {
  id: number;
  price: Amount;
  line_price?: Amount;
  valid_days?: number;
}

/** A membership card that the member holds or held. */
export interface UserCardRecord extends CardTerms {
  member_card_user_id: number;
  member_card_id: number;
  /** "active" or "expired". */
  status: string;
  expire_start_time: number;
  expire_end_time: number;
}

export interface UserCardInfo extends UserCardRecord {
  /** The order that paid the card. */
  order?: { payment_code?: string; apple_original_transaction_id?: string };
}

export interface CardOrder {
  pay_sn: string;
  title?: string;
  pay_amount?: Amount;
  /** Unix seconds. */
  create_time?: number;
}

export const memberCardService = {
  list: get<PagingQuery, PagedList<MemberCardRecord>>('/server/memberCard/list'),
  info: get<{ id: number | string }, MemberCardRecord>('/server/memberCard/info'),
  courseList: get<PagingQuery, PagedList<LessonRecord>>('/server/memberCard/courseList'),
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
