/*
 * Keeps notes and their comments in two arrays in memory and turns them into the records that
 * visitors receive. Notes enter through add(), which post() also uses for what members write, and
 * comments enter through comment(). Lookups by id either return the stored record or throw a 404
 * refusal, so callers need no check of their own. For lists, feed() chooses and orders the notes,
 * and view() then shapes each one, fetching author and medal from their own stores.
 */
import { type Member, Refusal, type Studio } from '../../studio.ts';
import { now } from '../clock.ts';
import { blocks } from './blocks.ts';
import { medals } from './medals.ts';
import { type Author, people } from './people.ts';

export const NOTE_STATE = { waiting: 0, published: 1, rejected: 2 } as const;

export interface Note {
  id: number;
  user_id: number;
  content: string;
  images: string[];
  create_time: number;
  state: number;
  tags: { id: number; title: string }[];
  goods: { id: number; img: string; title: string }[];
  /** The group of a check-in note. */
  checkin_id?: number;
  /** The content for which a note stands that nobody wrote. */
  relation?: { type: number; id: number };
  /** Likes and collections of the people who can't sign in here ... */
  likes: number;
  collections: number;
  /** ... beside those of members, with their time. */
  liked: Map<number, number>;
  collected: Map<number, number>;
  shares: number;
}

export interface Comment {
  id: number;
  microblog_id: number;
  /** The first-level comment under which a reply stands; 0 for a first-level comment. */
  floor_id: number;
  user_id: number;
  content: string;
  create_time: number;
  /** The comment or reply that a reply answers. */
  source_id: number;
  likes: number;
  liked: Set<number>;
}

export type NewNote = Partial<Note> & Pick<Note, 'user_id' | 'content' | 'create_time'>;

/** The notes of one kind with their comments. */
export class NoteFamily {
  notes: Note[] = [];
  comments: Comment[] = [];
  private studio: Studio;
  private nextNote: number;
  private nextComment: number;

  constructor(studio: Studio, firstId: number) {
    this.studio = studio;
    // Notes and comments count separately from the same start, so a note and a comment may carry
    // the same id.
    this.nextNote = firstId;
    this.nextComment = firstId;
  }

  /**
   * The given fields are spread last and so override the defaults: seeds use this to set state,
   * tags or goods. The Maps are created here for each note, because a shared default would mix the
   * likes of different notes.
   */
  add(note: NewNote): Note {
    const added: Note = {
      id: this.nextNote++,
      state: NOTE_STATE.published,
      images: [],
      tags: [],
      goods: [],
      likes: 0,
      collections: 0,
      liked: new Map(),
      collected: new Map(),
      shares: 0,
      ...note,
    };
    this.notes.push(added);
    return added;
  }

  comment(comment: Omit<Comment, 'id' | 'likes' | 'liked'> & { likes?: number }): Comment {
    // Unlike in add(), id and liked come after the spread, so a caller can preset likes but
    // neither of these two.
    const added: Comment = { likes: 0, ...comment, id: this.nextComment++, liked: new Set() };
    this.comments.push(added);
    return added;
  }

  note(id: unknown): Note {
    const found = this.notes.find(note => note.id === Number(id));
    if (!found) throw new Refusal(404, '动态不存在或已被删除');
    return found;
  }

  /** Removes a comment with its floor, or one reply. */
  removeComment(id: unknown, member: Member) {
    const comment = this.findComment(id);
    if (comment.user_id !== member.id) throw new Refusal(403, '只能删除自己的评论');
    // Replies carry the id of their first-level comment in floor_id, so removing that comment
    // takes them along. Removing a reply leaves later replies that answered it. The array is
    // replaced, not changed in place, so read this.comments afresh afterwards.
    this.comments = this.comments.filter(one => one.id !== comment.id && one.floor_id !== comment.id);
  }

  findComment(id: unknown): Comment {
    const found = this.comments.find(comment => comment.id === Number(id));
    if (!found) throw new Refusal(404, '评论不存在或已被删除');
    return found;
  }

  /** The published notes that a visitor may see, the newest first. */
  feed(viewer: Member | undefined): Note[] {
    // Notes with a relation stand for other content and have no author, so they stay out of the
    // feed. Filtering first also gives the sort a copy to work on.
    const hidden = this.studio.use(blocks);
    return this.notes
      .filter(
        note => note.state === NOTE_STATE.published && !note.relation && !hidden.hides(viewer?.id, note),
      )
      .sort((a, b) => b.create_time - a.create_time);
  }

  author(id: number): Author {
    return this.studio.use(people).author(id);
  }

  view(note: Note, viewer: Member | undefined) {
    // The Maps and raw counters are taken out here so that they do not reach the response through
    // fields; only totals and the viewer's own marks go out.
    const { liked, likes, collected, collections, shares, relation, images, ...fields } = note;
    const comments = this.comments.filter(comment => comment.microblog_id === note.id).length;
    const favorites = likes + liked.size;
    return {
      ...fields,
      user: this.author(note.user_id),
      ...(note.checkin_id && { user_medal: this.studio.use(medals).wornBy(note.user_id) }),
      images: images.map(url => ({ url })),
      is_favorit: viewer && liked.has(viewer.id) ? 1 : 0,
      favorit_number: favorites,
      is_collect: viewer && collected.has(viewer.id) ? 1 : 0,
      collect_number: collections + collected.size,
      comment_number: comments,
      share_number: shares,
      heat_number: favorites * 3 + comments * 5 + shares * 8,
    };
  }

  post(member: Member, data: Record<string, unknown>): Note {
    const content = String(data.content ?? '');
    const images = Array.isArray(data.images) ? data.images.map(String) : [];
    if (!content.trim() && images.length === 0) throw new Refusal(400, '请输入想发布的内容！');
    if (images.length > 9) throw new Refusal(400, '最多上传9张图片');
    // A missing checkin_id becomes NaN, which is not above 0, so the note is stored without a
    // group.
    const checkin = Number(data.checkin_id);
    // A new note starts as waiting: feed() leaves it out until its state is published.
    return this.add({
      user_id: member.id,
      content,
      images,
      create_time: now(),
      state: NOTE_STATE.waiting,
      ...(checkin > 0 && { checkin_id: checkin }),
    });
  }
}
