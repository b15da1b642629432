/*
 * Builds the endpoints that list, write, remove and like comments, so that two areas can share
 * them over different note families. Comments have two levels: a first comment has `floor_id` 0,
 * and all replies below it, even replies to replies, carry its id as their floor. Reading works
 * for visitors too, while writing, removing and liking ask for a member. Lists are sorted, then
 * narrowed to chosen ids, then cut into pages.
 */
import { type Call, type Endpoints, idList, type Member, paged, Refusal } from '../../studio.ts';
import { now } from '../clock.ts';
import type { Comment, NoteFamily } from './noteFamily.ts';

/** The operations on the comments of one kind of notes, under "/server/AREA/". */
export function commentEndpoints(
  area: 'microblogComment' | 'checkinMicroblogComment',
  family: NoteFamily,
): Endpoints {
  const path = `/server/${area}` as const;

  // Replaces the set of likers by a flag for the viewer and a total. A comment seeded with 5 likes
  // and liked by 2 members shows 7.
  const view = ({ liked, likes, ...comment }: Comment, viewer: Member | undefined) => ({
    ...comment,
    user: family.author(comment.user_id),
    is_favorit: viewer && liked.has(viewer.id) ? 1 : 0,
    favorit_number: likes + liked.size,
  });

  // Names the comment that was answered, which may itself be a reply on the same floor. If it
  // cannot be found, the user id is 0 and the source null.
  const reply = (comment: Comment, viewer: Member | undefined) => {
    const source = family.comments.find(one => one.id === comment.source_id);
    return {
      ...view(comment, viewer),
      to_user_id: source?.user_id ?? 0,
      source: source ? { id: source.id, user: family.author(source.user_id) } : null,
    };
  };

  const floor = (id: number) =>
    family.comments.filter(one => one.floor_id === id).sort((a, b) => a.create_time - b.create_time);

  /** The comment that a message pointed to comes first. */
  const pointedFirst = (comments: Comment[], id: unknown) => [
    ...comments.filter(one => one.id === Number(id)),
    ...comments.filter(one => one.id !== Number(id)),
  ];

  // An empty list of ids keeps all comments. The pointed one is moved to the front before paging,
  // so it lands on the first page.
  const select = (comments: Comment[], call: Call) => {
    const ids = idList(call.data.ids);
    const chosen = ids.length > 0 ? comments.filter(one => ids.includes(one.id)) : comments;
    return paged(pointedFirst(chosen, call.data.sort_id), call.data);
  };

  // The likers form a set, so liking twice counts once and taking back a like that was not given
  // changes nothing.
  const like = (on: boolean) => (call: Call) => {
    const member = call.member();
    const comment = family.findComment(call.data.id);
    if (on) comment.liked.add(member.id);
    else comment.liked.delete(member.id);
    return { id: comment.id };
  };

  return {
    [`GET ${path}/list`]: (call: Call) => {
      const viewer = call.visitor();
      const note = Number(call.data.microblog_id ?? 0);
      const onNote = family.comments.filter(one => !note || one.microblog_id === note);
      const firsts = onNote.filter(one => !one.floor_id).sort((a, b) => b.create_time - a.create_time);
      const page = select(firsts, call);
      const list = page.list.map(comment => {
        const replies = floor(comment.id);
        // Three replies are shown unless `sub_rows` asks otherwise; `reply_num` still counts them
        // all.
        const shown = replies.slice(0, Number(call.data.sub_rows ?? 3));
        return {
          ...view(comment, viewer),
          reply: shown.map(one => reply(one, viewer)),
          reply_num: replies.length,
        };
      });
      // The total includes replies, unlike the paging, which counts first comments.
      return { ...page, list, comment_total_number: onNote.length };
    },
    [`GET ${path}/subList`]: (call: Call) => {
      const viewer = call.visitor();
      const [first] = idList(call.data.ids);
      // Without a `floor_id` the floor is found through the first of the ids: for a reply 8 on
      // floor 5 it is comment 5.
      const head = family.findComment(call.data.floor_id ?? (first && family.findComment(first).floor_id));
      const page = select(floor(head.id), call);
      return { ...view(head, viewer), ...page, list: page.list.map(one => reply(one, viewer)) };
    },
    [`POST ${path}/release`]: (call: Call) => {
      const member = call.member();
      const content = String(call.data.content ?? '');
      if (!content.trim()) throw new Refusal(400, '请输入评论内容');
      const source = call.data.comment_id ? family.findComment(call.data.comment_id) : undefined;
      // The note of the answered comment goes before the one sent, so a reply stays on the same
      // note as its source.
      const note = family.note(source?.microblog_id ?? call.data.microblog_id);
      // Answering first comment 5 opens floor 5; answering reply 8 on that floor stays on floor 5
      // with 8 as its source.
      const added = family.comment({
        microblog_id: note.id,
        floor_id: source ? source.floor_id || source.id : 0,
        user_id: member.id,
        content,
        create_time: now(),
        source_id: source?.id ?? 0,
      });
      return { id: added.id };
    },
    [`POST ${path}/del`]: (call: Call) => {
      family.removeComment(call.data.id, call.member());
      return {};
    },
    [`POST ${path}/favorit`]: like(true),
    [`POST ${path}/cancelFavorit`]: like(false),
  };
}
