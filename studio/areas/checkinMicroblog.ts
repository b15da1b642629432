/*
 * Offers the shared note endpoints for check-in notes and adds its own handler for posting one.
 * Posting ties the note to a group and answers with a reward summary in which everything is zero
 * or null.
 */
import { checkinNotes } from '../data/community/checkinNotes.ts';
import { groups } from '../data/community/groups.ts';
import { noteEndpoints } from '../data/community/noteEndpoints.ts';
import { type Area, Refusal } from '../studio.ts';

const checkinMicroblog: Area = studio => {
  const notes = studio.use(checkinNotes);
  return {
    ...noteEndpoints('checkinMicroblog', notes, studio),
    'POST /server/checkinMicroblog/add': call => {
      const member = call.member();
      // The group is looked up before anything is stored, and its own id replaces the raw
      // checkin_id of the request.
      const group = studio.use(groups).find(call.data.checkin_id);
      // Anything other than an array is refused here, before the note is posted.
      if (!Array.isArray(call.data.images)) throw new Refusal(400, '请上传图片！');
      notes.post(member, { ...call.data, checkin_id: group.id });
      // Rewards are for signing in, not for notes.
      const nothing = { reward_points: 0, reward_honours: 0, reward_coupon: null };
      return {
        daily: nothing,
        consecutive: { ...nothing, reward_gift: null },
        cumulative: { ...nothing, reward_gift: null },
        other: { reward_medal: null, reward_tag: null },
      };
    },
  };
};

export default checkinMicroblog;
