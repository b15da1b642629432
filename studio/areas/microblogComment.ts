/*
 * Publishes the shared comment endpoints under the microblogComment name, backed by the plain
 * notes.
 */
import { commentEndpoints } from '../data/community/commentEndpoints.ts';
import { plainNotes } from '../data/community/plainNotes.ts';
import type { Area } from '../studio.ts';

const microblogComment: Area = studio => commentEndpoints('microblogComment', studio.use(plainNotes));

export default microblogComment;
