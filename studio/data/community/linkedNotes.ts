import type { Member, Studio } from '../../studio.ts';
import { now } from '../clock.ts';
import type { Note } from './noteFamily.ts';
import { plainNotes } from './plainNotes.ts';

export const RELATION = {
  lesson: 1,
  lessonVideo: 2,
  album: 3,
  track: 4,
  article: 5,
  outsideGoods: 6,
} as const;

export type Relation = (typeof RELATION)[keyof typeof RELATION];
type FindContent = (id: number) => object | undefined;

/** The notes through which lessons, albums, tracks, articles and outside goods are liked and collected. */
class LinkedNotes {
  private finders = new Map<number, FindContent>();
  private notes = new Map<string, Note>();
  private studio: Studio;

  constructor(studio: Studio) {
    this.studio = studio;
  }

  /** Tells where the content of a kind is found, for the lists of what a member likes. */
  provide(type: Relation, find: FindContent) {
    this.finders.set(type, find);
  }

  content(type: number, id: number): object | null {
    return this.finders.get(type)?.(id) ?? null;
  }

  note(type: Relation, id: number): Note {
    const key = `${type}:${id}`;
    const found =
      this.notes.get(key) ??
      this.studio
        .use(plainNotes)
        .add({ user_id: 0, content: '', create_time: now(), relation: { type, id } });
    this.notes.set(key, found);
    return found;
  }

  /** A piece of content as a visitor sees it: with its note and whether the visitor likes it. */
  withNote<Content extends { id: number }>(type: Relation, content: Content, viewer: Member | undefined) {
    const note = this.note(type, content.id);
    const is_favorit = viewer && note.liked.has(viewer.id) ? 1 : 0;
    return { ...content, is_favorit, microblog: { id: note.id, is_favorit } };
  }
}

export const linkedNotes = (studio: Studio) => new LinkedNotes(studio);
