/*
 * Builds the microblog comment model from the shared factory and service.
 */
import { microblogCommentService } from '@/services/noteComments';
import { createCommentModel } from './shared/commentModel';

export const microblogComment = createCommentModel('microblogComment', microblogCommentService);
