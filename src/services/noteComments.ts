import type { PagedList } from '@/store/held';
import { get, post } from '@/utils/service';
import type { NoteAuthor } from './notes';

interface Remark {
  id: number;
  user_id: number;
  user: NoteAuthor;
  content: string;
  /** Unix seconds. */
  create_time: number;
  is_favorit: number;
  favorit_number: number;
}

/** A reply under a comment: to the comment itself or to another reply there. */
export interface NoteReply extends Remark {
  to_user_id: number;
  /** What was answered. */
  source?: { user?: NoteAuthor } | null;
}

export interface NoteComment extends Remark {
  microblog_id: number;
  /** The first replies only. */
  reply?: NoteReply[];
  reply_num: number;
}

export interface CommentList extends PagedList<NoteComment> {
  /** Comments and replies together; plain notes only. */
  comment_total_number?: number;
}

/** The replies under one comment, with the comment itself. */
export type CommentFloor = Remark & PagedList<NoteReply>;

export interface CommentQuery {
  microblog_id?: number | string;
  /** The comment whose replies are asked for. */
  floor_id?: number | string;
  ids?: number[];
  page?: number;
  rows?: number;
  /** How many replies come with each comment. */
  sub_rows?: number;
  /** The comment to which a message pointed. */
  sort_id?: number | string;
}

export interface NewComment {
  microblog_id: number | string;
  content: string;
  /** The comment or reply that is answered. */
  comment_id?: number;
}

const commentPaths = (area: 'microblogComment' | 'checkinMicroblogComment') => ({
  list: get<CommentQuery, CommentList>(`/server/${area}/list`),
  subList: get<CommentQuery, CommentFloor>(`/server/${area}/subList`),
  favorit: post<{ id: number }>(`/server/${area}/favorit`),
  cancelFavorit: post<{ id: number }>(`/server/${area}/cancelFavorit`),
  add: post<NewComment>(`/server/${area}/release`),
  del: post<{ id: number }>(`/server/${area}/del`),
});

export type CommentService = ReturnType<typeof commentPaths>;

export const microblogCommentService = commentPaths('microblogComment');
export const checkinMicroblogCommentService = commentPaths('checkinMicroblogComment');
