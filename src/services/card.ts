import type { PagedList } from '@/store/held';
import { get, post } from '@/utils/service';

/** A membership card as the shop shows its benefits. */
export interface ShopCard {
  id: number;
  title: string;
  /** 1: the card gives a discount on goods. */
  discount_choice: number;
  /** Tenths of the price that its holder pays: "8.5" is 85 %. */
  discount_rate: string;
  /** 1: the card gives free shipping. */
  free_freight_choice: number;
}

export interface HeldCard {
  member_card_id: number;
  title?: string;
}

/** The cards as far as they change what goods cost; the screens of cards take `memberCardService`. */
export const cardService = {
  myCardInfo: get('/server/membercard/myCardInfo'),
  list: get<object, PagedList<ShopCard>>('/server/membercard/list'),
  myCard: get<object, HeldCard | null>('/server/membercard/myCard'),
  info: get('/server/membercard/info'),
  create: post('/server/membercard/create'),
  orderInfo: get('/server/membercard/orderInfo'),
  highest: get('/server/membercard/highest'),
};
