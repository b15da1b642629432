import type { PagedList, PagingQuery } from '@/store/held';
import { get, post } from '@/utils/service';

/** The community note behind a piece of content: liking the content is liking the note. */
export interface LinkedNote {
  id: number;
  is_favorit?: number;
}

export interface ArticleRecord {
  id: number;
  title: string;
  description?: string;
  img: string;
  /** Seconds since the epoch. */
  create_time?: number;
  /** HTML. */
  content?: string;
  /** 0 is an article shown in the app, anything else an outside page at `url`. */
  content_type?: number;
  url?: string;
  is_favorit?: number;
  microblog?: LinkedNote | null;
  microblog_id?: number;
  microblogId?: number;
}

export const articleService = {
  list: get<PagingQuery, PagedList<ArticleRecord>>('/server/article/list'),
  info: get<{ id?: number | string }, ArticleRecord>('/server/article/info'),
  add: post('/server/article/add'),
  edit: post('/server/article/edit'),
  del: post('/server/article/del'),
};
