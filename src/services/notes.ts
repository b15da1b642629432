import type { PagedList, PagingQuery } from '@/store/held';
import { mapResult } from '@/utils/apiResponse';
import { changeOnce } from '@/utils/once';
import { get, post } from '@/utils/service';

export interface NoteAuthor {
  id?: number;
  nickname: string;
  avatar: string;
}

/** A note of the community: a plain one, or one posted to a check-in group. */
export interface MicroblogNote {
  id: number;
  user_id?: number;
  user: NoteAuthor;
  content: string;
  images: { url: string }[];
  /** Unix seconds. */
  create_time: number;
  tags?: { id: number; title: string }[];
  goods?: { id: number; img: string; title?: string }[];
  is_favorit: number;
  favorit_number: number | string;
  is_collect: number;
  collect_number: number | string;
  comment_number: number;
  share_number?: number;
  heat_number?: number;
  /** In the member's own list: 0 awaits review, 2 was rejected. */
  state?: number;
  /** The medal that the author of a check-in note wears. */
  user_medal?: { img?: string; title?: string } | null;
}

/** A lesson, album, track or article as the lists of liked and collected notes know it. */
export interface MarkedContent {
  id?: number;
  title?: string;
  img?: string;
  /** Unix seconds. */
  create_time?: number;
  /** Of a track. */
  album_id?: number;
  album_title?: string;
  singer?: string;
}

/** A liked or collected note that stands for a piece of content. */
export interface FavoriteRow extends Partial<MicroblogNote> {
  id: number;
  relation_type: number | string;
  /** 0 or absent when the content is gone. */
  relation_id?: number;
  relation?: MarkedContent | null;
  /** In place of `relation` on some rows of lessons. */
  relative?: MarkedContent | null;
  img?: string;
}

export interface NoteAddRequest {
  checkin_id?: number | string;
  content: string;
  /** Addresses of uploaded pictures. */
  images: string[];
}

interface NoteId {
  id: number | string;
}

type NoteArea = 'microblog' | 'checkinMicroblog';

const noteInfo = (area: NoteArea) => get<NoteId, MicroblogNote>(`/server/${area}/info`);

/** Sets a mark or takes it back. */
function mark(area: NoteArea, operation: string, field: 'is_favorit' | 'is_collect', on: boolean) {
  const write = post<NoteId>(`/server/${area}/${operation}`);
  return (data: NoteId & { is_favorit?: number }) =>
    changeOnce()<unknown>(
      () => write(data),
      async () => mapResult(await noteInfo(area)({ id: data.id }), note => Boolean(note[field]) === on),
    );
}

const notePaths = (area: NoteArea) => ({
  list: get<PagingQuery, PagedList<MicroblogNote>>(`/server/${area}/list`),
  info: noteInfo(area),
  favorit: mark(area, 'favorit', 'is_favorit', true),
  cancelFavorit: mark(area, 'cancelFavorit', 'is_favorit', false),
  collect: mark(area, 'collect', 'is_collect', true),
  cancelCollect: mark(area, 'cancelCollect', 'is_collect', false),
  tagList: get<PagingQuery>(`/server/${area}/tagList`),
  tagInfo: get<NoteId>(`/server/${area}/tagInfo`),
  add: post<NoteAddRequest>(`/server/${area}/add`),
  userInfo: get(`/server/${area}/userInfo`),
  favors: get(`/server/${area}/favors`),
  myFavor: get<PagingQuery, PagedList<FavoriteRow>>(`/server/${area}/myFavor`),
  myCollection: get<PagingQuery, PagedList<FavoriteRow>>(`/server/${area}/myCollection`),
  comments: get(`/server/${area}/comments`),
});

export const microblogService = {
  ...notePaths('microblog'),
  surplusNum: get('/server/microblog/surplusNum'),
  myBlog: get<PagingQuery, PagedList<MicroblogNote>>('/server/microblog/myBlog'),
  share: post<NoteId>('/server/microblog/share'),
};

export const checkinMicroblogService = notePaths('checkinMicroblog');
