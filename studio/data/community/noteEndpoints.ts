/*
 * Builds the route table for one family of notes, so that both areas share the same handlers under
 * different paths. Each handler takes the caller from the call, lets the family find or filter
 * notes, and returns them through family.view(). Likes and collections live in Maps on the note
 * itself, from member id to the time of marking, and the lists of marked notes are read back from
 * these Maps.
 */
import { type Call, type Endpoints, idList, type Member, paged, Refusal, type Studio } from '../../studio.ts';
import { now } from '../clock.ts';
import { linkedNotes } from './linkedNotes.ts';
import { NOTE_STATE, type Note, type NoteFamily } from './noteFamily.ts';

type Marks = 'liked' | 'collected';

/**
 * Puts the latest mark first. The filter makes a new array, so sorting it leaves the order of the
 * family's own notes alone.
 */
const byMark = (notes: Note[], marks: Marks, member: Member) =>
  notes
    .filter(note => note[marks].has(member.id))
    .sort((a, b) => (b[marks].get(member.id) ?? 0) - (a[marks].get(member.id) ?? 0));

/** The operations that both kinds of notes have, under "/server/AREA/". */
export function noteEndpoints(
  area: 'microblog' | 'checkinMicroblog',
  family: NoteFamily,
  studio: Studio,
): Endpoints {
  const path = `/server/${area}` as const;
  const content = studio.use(linkedNotes);

  const mark = (marks: Marks, on: boolean) => (call: Call) => {
    const member = call.member();
    const note = family.note(call.data.id);
    // Marking again overwrites the time and adds no second entry, so the count stays the same
    // while the note moves to the front of the member's list.
    if (on) note[marks].set(member.id, now());
    else note[marks].delete(member.id);
    return { id: note.id };
  };

  const marked = (marks: Marks) => (call: Call) => {
    const member = call.member();
    const type = Number(call.data.relation_type);
    // Notes that somebody wrote have no relation and so match no type; a missing relation_type
    // becomes NaN, which gives an empty list.
    const notes = byMark(family.notes, marks, member).filter(note => note.relation?.type === type);
    const page = paged(notes, call.data);
    const row = (note: Note) => ({
      ...family.view(note, member),
      ...(note.relation && {
        relation_type: note.relation.type,
        relation_id: note.relation.id,
        relation: content.content(note.relation.type, note.relation.id),
      }),
    });
    return { ...page, list: page.list.map(row) };
  };

  const list = (call: Call) => {
    const viewer = call.visitor();
    const ids = idList(call.data.ids);
    // Group 0, a missing one or one that is not a number switches the group filter off, just as an
    // empty ids list lets every note through.
    const group = Number(call.data.checkin_id ?? 0);
    const notes = family
      .feed(viewer)
      .filter(note => ids.length === 0 || ids.includes(note.id))
      .filter(note => !group || note.checkin_id === group);
    const page = paged(notes, call.data);
    return { ...page, list: page.list.map(note => family.view(note, viewer)) };
  };

  return {
    [`GET ${path}/list`]: list,
    [`GET ${path}/info`]: (call: Call) => {
      const viewer = call.visitor();
      const note = family.note(call.data.id);
      // An unpublished note is shown to its author alone. Others get the same 404 as for an id
      // that does not exist, so the answer does not reveal the note.
      if (note.state !== NOTE_STATE.published && note.user_id !== viewer?.id) {
        throw new Refusal(404, '动态不存在或已被删除');
      }
      return family.view(note, viewer);
    },
    [`POST ${path}/favorit`]: mark('liked', true),
    [`POST ${path}/cancelFavorit`]: mark('liked', false),
    [`POST ${path}/collect`]: mark('collected', true),
    [`POST ${path}/cancelCollect`]: mark('collected', false),
    ...(area === 'microblog' && {
      [`GET ${path}/myFavor`]: marked('liked'),
      [`GET ${path}/myCollection`]: marked('collected'),
    }),
  };
}
