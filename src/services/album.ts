/*
 * Describes music albums and their tracks and binds the server calls for both. The two are
 * separate records with their own paged list and lookup by id, and a track names its album through
 * `album_id`. Only albums can be added, edited and deleted from here.
 */
import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';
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
  /**
   * `file_second` may be a number or text, so it has to be converted before any arithmetic.
   */
  media?: { url: string; music_version?: string; file_second?: number | string } | null;
  /**
   * Optional like the fields that follow: undefined means that the server said nothing, which
   * differs from false.
   */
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
  info: get<{ id: number }, MusicAlbum>('/server/album/info'),
  add: post('/server/album/add'),
  edit: post('/server/album/edit'),
  del: post('/server/album/del'),
};

export const albumContentService = {
  list: get<PagingQuery, PagedList<AlbumContent>>('/server/albumContent/list'),
  info: get<{ id: number }, AlbumContent>('/server/albumContent/info'),
};
