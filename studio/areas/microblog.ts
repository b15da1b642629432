/*
 * Serves plain notes: the shared note endpoints plus posting, sharing and a member's own notes.
 * Setting up the area also gives the sample member likes and collected items on linked content, so
 * those lists are not empty from the start.
 */
import { linkedNotes, RELATION, type Relation } from '../data/community/linkedNotes.ts';
import { noteEndpoints } from '../data/community/noteEndpoints.ts';
import { plainNotes } from '../data/community/plainNotes.ts';
import { type Area, paged, SAMPLE_MEMBER } from '../studio.ts';

const GONE = 999;

/** Content that the sample member has marked. */
const MARKED: ['liked' | 'collected', Relation, number[]][] = [
  ['liked', RELATION.lesson, [8, 11, GONE]],
  ['liked', RELATION.article, [9]],
  ['collected', RELATION.lesson, [1, 3, GONE]],
  ['collected', RELATION.album, [1, 2]],
  ['collected', RELATION.article, [2]],
];

const microblog: Area = studio => {
  const notes = studio.use(plainNotes);
  const content = studio.use(linkedNotes);
  for (const [mark, type, ids] of MARKED) {
    // Runs once during setup, before any handler is called. Marks are keyed by member id with the
    // content id as value, so lesson 8 stores 8.
    for (const id of ids) content.note(type, id)[mark].set(SAMPLE_MEMBER.id, id);
  }
  return {
    ...noteEndpoints('microblog', notes, studio),
    'POST /server/microblog/add': call => ({ id: notes.post(call.member(), call.data).id }),
    'POST /server/microblog/share': call => {
      const note = notes.note(call.data.id);
      // Every call counts as a share, repeated ones too, and no member is asked for.
      note.shares += 1;
      return { id: note.id };
    },
    'GET /server/microblog/myBlog': call => {
      const member = call.member();
      // Filtering yields a new array, so the newest-first sort does not disturb the shared list of
      // notes.
      const own = notes.notes
        .filter(note => note.user_id === member.id)
        .sort((a, b) => b.create_time - a.create_time);
      const page = paged(own, call.data);
      // Views are built after paging, for the notes of this page alone.
      return { ...page, list: page.list.map(note => notes.view(note, member)) };
    },
  };
};

export default microblog;
