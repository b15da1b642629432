/*
 * Publishes the shared comment endpoints under the checkinMicroblogComment name, backed by the
 * check-in notes.
 */
import { checkinNotes } from '../data/community/checkinNotes.ts';
import { commentEndpoints } from '../data/community/commentEndpoints.ts';
import type { Area } from '../studio.ts';

const checkinMicroblogComment: Area = studio =>
  commentEndpoints('checkinMicroblogComment', studio.use(checkinNotes));

export default checkinMicroblogComment;
