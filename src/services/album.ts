import type { PagedList, PagingQuery } from '@/store/held';
import { get } from '@/utils/service';
import type { LinkedNote } from './article';

export interface MusicAlbum {
  id: number;
  title: string;
  img: string;
  /** 1 when it is sold for coins. */
  is_pay?: number;
  pay_amount?: number;
  is_favorit?: number;
  microblog?: LinkedNote | null;
}

export const albumService = {
  list: get<PagingQuery, PagedList<MusicAlbum>>('/server/album/list'),
};
