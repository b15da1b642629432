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

/** A track of an album. */
export interface AlbumContent {
  id: number;
  album_id: number;
  title: string;
  singer?: string;
  img?: string;
  cover_video?: { url: string; duration: number } | null;
  media?: { url: string; music_version?: string | number; file_second?: number | string } | null;
  can_play?: boolean;
  playback_reason?: string;
  playback_message?: string;
  /** Seconds since the epoch, after which the address in `media` no longer plays. */
  playback_expires_at?: number;
  is_favorit?: number;
  microblog?: LinkedNote | null;
  album_title?: string;
}

export const albumService = {
  list: get<PagingQuery, PagedList<MusicAlbum>>('/server/album/list'),
};
