/*
 * Serves the check-in groups: browsing and joining them, signing in, the log and calendar of past
 * sign-ins, medals, and the text for a share poster. Handlers take the member from the call and
 * leave counting and ranking to the groups store, while medals come from a store of their own.
 * Wherever a day matters, the caller's timezone header goes along. Lists are generally paged first
 * and turned into rows afterwards.
 */
import { dayOf } from '../data/clock.ts';
import { checkinNotes } from '../data/community/checkinNotes.ts';
import { type Group, groups } from '../data/community/groups.ts';
import { medals } from '../data/community/medals.ts';
import type { Note } from '../data/community/noteFamily.ts';
import { people } from '../data/community/people.ts';
import { plainNotes } from '../data/community/plainNotes.ts';
import { chosen } from '../data/content.ts';
import { type Area, type Call, type Member, paged, text } from '../studio.ts';

const checkin: Area = studio => {
  const all = studio.use(groups);
  const badges = studio.use(medals);
  // Progress, sign-in and calendar all read the zone here, so that they agree on where one day
  // ends and the next begins. Without the header it is undefined.
  const zone = (call: Call) => call.headers.timezone;

  // The avatars come from the other sample people, at most nine and no more than the group's
  // active number: 4 active users show up to 4 faces, 25 show up to 9.
  const row = (group: Group) => ({
    ...group,
    active_user_list: studio
      .use(people)
      .others.slice(0, Math.min(9, group.active_user_number))
      .map(({ avatar }) => ({ avatar })),
  });

  // Counts the notes this member has liked or collected, whoever wrote them.
  const marks = (notes: Note[], member: Member) => ({
    favorit: notes.filter(note => note.liked.has(member.id)).length,
    collect: notes.filter(note => note.collected.has(member.id)).length,
  });

  const shareInfo = (call: Call) => {
    const group = all.find(call.data.id);
    const member = call.visitor();
    // The poster also works without a member: the days are then 0 and the nickname empty. A member
    // with no days yet gets the same invitation text as a stranger.
    const days = member ? all.progress(member, group.id, zone(call)).cumulative_days : 0;
    return {
      share_title: `${group.title}，一起来打卡`,
      share_desc: group.content,
      share_thumb_image: group.img,
      img: `/media/picture/poster-${group.id}-1000x1000.png`,
      desc: '慢慢来，身体会记得。',
      nickname: member?.nickname ?? '',
      day_desc: days ? `已坚持打卡 ${days} 天` : '邀请你一起打卡',
      mini_qr: `/media/picture/code-${group.id}-200x200.png`,
    };
  };

  return {
    'GET /server/checkin/list': call => {
      // Paging comes before mapping, so avatar lists are built just for the groups on the
      // requested page.
      const page = paged(chosen(all.list, call.data), call.data);
      return { ...page, list: page.list.map(row) };
    },
    'GET /server/checkin/info': call => all.find(call.data.id),
    'GET /server/checkin/joinList': call => {
      const member = call.member();
      const page = paged(all.joined(member), call.data);
      // Progress is spread after the group's row, so its fields win where both have the same name.
      return {
        ...page,
        list: page.list.map(group => ({ ...row(group), ...all.progress(member, group.id, zone(call)) })),
      };
    },
    'GET /server/checkin/ranking': call => all.ranking(call.data.id, call.visitor()),
    'POST /server/checkin/signin': call => all.signIn(call.member(), call.data.checkin_id, zone(call)),
    'GET /server/checkin/userState': call => all.progress(call.member(), Number(call.data.id), zone(call)),
    'GET /server/checkin/userLog': call => {
      const member = call.member();
      const page = paged(all.of(member, Number(call.data.id)), call.data);
      // One profile is looked up once and shared by every log row, since all rows belong to the
      // calling member.
      const user = studio.use(people).author(member.id);
      return { ...page, list: page.list.map(({ id, create_time }) => ({ id, create_time, user })) };
    },
    'GET /server/checkin/calendar': call => {
      const days = all.of(call.member(), Number(call.data.id)).map(one => dayOf(one.create_time, zone(call)));
      // The requested date serves as a prefix of the day string, so a year and month select the
      // days of that month; an empty prefix would keep every day. The days must therefore come
      // from dayOf in the caller's zone before filtering.
      const inMonth = days.filter(day => day.startsWith(text(call.data.date)));
      return { list: inMonth.map(day => ({ day, state: 1 })) };
    },
    'GET /server/checkin/medals': call => paged(badges.all, call.data),
    'GET /server/checkin/userMedals': call => paged(badges.of(call.member()), call.data),
    'POST /server/checkin/setDefaultMedal': call => {
      badges.wear(call.member(), call.data.medals_id);
      return {};
    },
    'GET /server/checkin/statistics': call => {
      const member = call.member();
      // The same two counts are taken over plain notes and check-in notes separately.
      return {
        microblog: marks(studio.use(plainNotes).notes, member),
        checkin_microblog: marks(studio.use(checkinNotes).notes, member),
        medals_num: badges.of(member).length,
      };
    },
    'GET /server/checkin/shareInfo': shareInfo,
  };
};

export default checkin;
