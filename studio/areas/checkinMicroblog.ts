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
      const group = studio.use(groups).find(call.data.checkin_id);
      if (!Array.isArray(call.data.images)) throw new Refusal(400, '请上传图片！');
      notes.post(member, { ...call.data, checkin_id: group.id });
      return {
        daily: { reward_points: 5, reward_honours: 10, reward_coupon: null },
        consecutive: { reward_points: 0, reward_honours: 0, reward_coupon: null, reward_gift: null },
        cumulative: { reward_points: 0, reward_honours: 0, reward_coupon: null, reward_gift: null },
        other: { reward_medal: null, reward_tag: null },
      };
    },
  };
};

export default checkinMicroblog;
