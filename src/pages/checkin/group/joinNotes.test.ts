/*
 * Covers how a page of notes is merged into those held, and how the count of likes changes.
 */
import { withLike } from '@/pages/microblog/shared/withLike';
import type { MicroblogNote } from '@/services/notes';
import { joinNotes } from './joinNotes';

const note = (id: number | string | null, content = '') => ({ id, content }) as MicroblogNote;

test('a note that comes again keeps its place and takes its new content', () => {
  // The page's '2' takes the second place from the held 2, null is dropped and 4 goes last.
  const joined = joinNotes([note('2', 'new'), note(null), note(4)], [note(1), note(2, 'old'), note(3)]);
  expect(joined).toEqual([note(1), note('2', 'new'), note(3), note(4)]);
});

// A count may come as text: '3' must give 4, not '31'.
test.each([
  ['3', true, 4],
  ['', true, 1],
  [0, false, 0],
])('the likes after %p, liked: %p', (favorit_number, liked, expected) => {
  expect(withLike({ is_favorit: 0, favorit_number }, liked).favorit_number).toBe(expected);
});
