/*
 * Turns compact seeds into notes with comments, replies, counters and picture paths. For each
 * seed, plant() adds the note first, because the pictures and the talk need its id and time.
 * Counts and times follow from the seed by arithmetic, without chance.
 */
import { HOUR, now } from '../clock.ts';
import type { NewNote, Note, NoteFamily } from './noteFamily.ts';

/** An author's id, a text and, under a comment, the replies to it. */
export type Talk = [by: number, text: string, replies?: Talk[]];

export interface NoteSeed {
  by: number;
  hoursAgo: number;
  text: string;
  /** How many pictures; 0 when absent. */
  images?: number;
  likes?: number;
  talk?: Talk[];
  more?: Partial<NewNote>;
}

const SHAPES = ['900x1200', '1200x900', '1000x1000'];

function talkAbout(family: NoteFamily, note: Note, talk: Talk[]) {
  // Spreads the comments evenly between the note and now: with two comments on a note 42 minutes
  // old, they come 14 and 28 minutes after it.
  const step = (now() - note.create_time) / (talk.length + 1);
  talk.forEach(([by, text, replies = []], index) => {
    const time = Math.floor(note.create_time + step * (index + 1));
    const add = (
      user_id: number,
      content: string,
      floor_id: number,
      source_id: number,
      create_time: number,
    ) =>
      family.comment({
        microblog_id: note.id,
        user_id,
        content,
        floor_id,
        source_id,
        create_time,
        likes: (content.length * 3) % 11,
      });
    const comment = add(by, text, 0, 0, time);
    let answered = comment;
    replies.forEach(([replier, reply], place) => {
      // Each reply answers the one before it, while all keep the first-level comment as their
      // floor. They follow at eighths of a step, so up to seven stay ahead of the next comment.
      // Replies nested deeper are not read.
      answered = add(replier, reply, comment.id, answered.id, time + Math.floor((step * (place + 1)) / 8));
    });
  });
}

export function plant(family: NoteFamily, seeds: NoteSeed[]) {
  for (const { by, hoursAgo, text, images = 0, likes = 0, talk = [], more } of seeds) {
    const note = family.add({
      user_id: by,
      content: text,
      create_time: now() - Math.round(hoursAgo * HOUR),
      likes,
      collections: Math.floor(likes / 6),
      shares: Math.floor(likes / 15),
      ...more,
    });
    // The path contains the id that add() has just given. Note 1 starts with shape (1 + 0) % 3 =
    // 1, which is 1200x900. This assignment also replaces any images given in more.
    note.images = Array.from(
      { length: images },
      (_, index) =>
        `/media/picture/note-${note.id}-${index + 1}-${SHAPES[(note.id + index) % SHAPES.length]}.png`,
    );
    talkAbout(family, note, talk);
  }
  return family;
}
