/*
 * Builds the comment model for check-in notes from the shared factory and their own service.
 */
import { checkinMicroblogCommentService } from '@/services/noteComments';
import { createCommentModel } from './shared/commentModel';

export const checkinMicroblogComment = createCommentModel(
  'checkinMicroblogComment',
  checkinMicroblogCommentService,
);
