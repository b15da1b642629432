import type { PagedList } from '@/store/held';
import { get } from '@/utils/service';
import type { PageLink } from './pageRecords';

/** A pop-up that the studio shows at some occasion. */
export interface MarketingModalRecord {
  visible: boolean;
  img?: string;
  /** Width in percent of the window's. */
  img_width_ratio?: number;
  link?: PageLink;
}

/** The occasions for which the studio sets up pop-ups. */
export const MODAL_SIGN = { HOME: 10001, PAID: 50001, TOO_FEW_POINTS: 50002, CARD_NEEDED: 50003 } as const;

export interface ModalRow {
  sign: number | string;
  /** 1: switched on. */
  state: number;
  img: string;
  img_width_ratio: number;
  page_id: number;
}

export const modalService = {
  list: get<object, PagedList<ModalRow>>('/server/modal/list'),
  info: get<{ sign: number }, MarketingModalRecord>('/server/modal/info'),
};
