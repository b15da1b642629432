import { RELATION } from '../data/community/linkedNotes.ts';
import { contentEndpoints } from '../data/content.ts';
import { lessons } from '../data/lessons.ts';
import { type Area, paged, Refusal } from '../studio.ts';

const lesson: Area = studio => {
  const { list: all, owned, watched } = studio.use(lessons);
  return {
    ...contentEndpoints(studio, 'lesson', RELATION.lesson, all),
    'GET /server/lesson/playbackConfig': () => ({ android_course_player_mode: 'native' }),
    'POST /server/lesson/recordDuration': call => {
      const member = call.member();
      const second = Number(call.data.second);
      if (!(second >= 0)) throw new Refusal(400, '观看时长有误');
      watched.set(member.id, (watched.get(member.id) ?? 0) + second);
      return {};
    },
    'POST /server/lesson/myLesson': call => {
      const ids = owned.get(call.member().id) ?? [];
      return paged(
        all.filter(one => ids.includes(one.id)),
        call.data,
      );
    },
  };
};

export default lesson;
