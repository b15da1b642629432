import { checkinMicroblogCommentService, microblogCommentService } from '@/services/noteComments';
import { checkinMicroblogService, microblogService } from '@/services/notes';

/** What differs between the notes of check-in groups and the plain ones. */
export const noteFamilies = {
  plain: {
    notes: microblogService,
    comments: microblogCommentService,
    noteRoute: 'microblog/comment/list',
    floorRoute: 'album/comment',
    /** One reply can be read only by naming its note and floor. */
    repliesByFloor: true,
  },
  checkin: {
    notes: checkinMicroblogService,
    comments: checkinMicroblogCommentService,
    noteRoute: 'checkin/microblogDetail',
    floorRoute: 'checkin/microblogCommentList',
    repliesByFloor: false,
  },
} as const;

export type NoteKind = keyof typeof noteFamilies;
