/*
 * Builds the checkinMicroblogComment model by giving its service to the shared comment model
 * factory.
 */
import { checkinMicroblogCommentService } from '@/services/noteComments';
import { createCommentModel } from './commentModel';

export const checkinMicroblogComment = createCommentModel(
  'checkinMicroblogComment',
  checkinMicroblogCommentService,
);
