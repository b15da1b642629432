/*
 * Builds the comment model of microblog notes from its name and service.
 */
import { microblogCommentService } from '@/services/noteComments';
import { createCommentModel } from './commentModel';

export const microblogComment = createCommentModel('microblogComment', microblogCommentService);
