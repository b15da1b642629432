import type { PagedList, PagingQuery } from '@/store/held';
import { get } from '@/utils/service';
import type { Amount } from './goodsRecords';

/** A live broadcast in the studio's mini-program. */
export interface MiniLiveRecord {
  id: number;
  name: string;
  cover_img: string;
  live_status: number;
  anchor_name: string;
  goods?: { name: string; cover_img: string; price: Amount }[];
  /** Stands where there are no goods. */
  share_img?: string;
}

export const miniLiveService = {
  list: get<PagingQuery, PagedList<MiniLiveRecord>>('/server/miniLive/list'),
};
