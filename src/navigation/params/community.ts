/** The replies under a comment. */
interface Floor {
  comment_id: number;
  microblog_id: number;
  /** 1 offers the way to the note. */
  showOriginal?: number;
  /** The reply to mark. */
  current_comment_id?: number;
}

/** Groups, notes and comments. A group's `id` is the group. */
export interface CommunityRoutes {
  'album/comment': Floor;
  'checkin/add': { id: number };
  'checkin/calendar': { id: number };
  'checkin/detail': { id: number; nav_title?: string };
  'checkin/medals': undefined;
  'checkin/microblogCommentList': Floor;
  'checkin/microblogDetail': { id: number; current_comment_id?: number };
  'checkin/portal': undefined;
  'checkin/share': undefined;
  microblog: undefined;
  'microblog/add': undefined;
  'microblog/comment/list': { id: number; current_comment_id?: number; sendVisible?: boolean };
  'user/center': undefined;
}
