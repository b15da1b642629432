/*
 * Serves lessons with their videos and decides which of them the caller may play. The detail
 * endpoint asks canPlay for each video and sends an address only where playing is allowed. Other
 * handlers add up watching time per member and list the lessons a member owns, and the general
 * content endpoints are mixed in.
 */
import { heldCards, opens } from '../data/cards.ts';
import { linkedNotes, RELATION } from '../data/community/linkedNotes.ts';
import { contentEndpoints } from '../data/content.ts';
import { lessons } from '../data/lessons.ts';
import { purchases } from '../data/purchases.ts';
import { type Area, type Call, type Member, paged, Refusal } from '../studio.ts';

const lesson: Area = studio => {
  const { list: all, videos, owned, watched } = studio.use(lessons);
  const notes = studio.use(linkedNotes);

  /** Free lessons and the first video of each are open to all, the others to who has bought them or holds a card. */
  function canPlay(lesson: (typeof all)[number], video: number, viewer: Member | undefined): boolean {
    // Relies on how videos are numbered: 301 leaves 1 when divided by 100 and is open, 302 leaves
    // 2 and needs a purchase or card.
    if (!lesson.is_pay || video % 100 === 1) return true;
    if (!viewer) return false;
    const cards = studio.use(heldCards);
    const bought = studio.use(purchases);
    // Buying the whole lesson, buying this one video, or holding an active card that opens the
    // lesson is each enough.
    return (
      bought.owns(viewer, RELATION.lesson, lesson.id) ||
      bought.owns(viewer, RELATION.lessonVideo, video) ||
      cards.of(viewer).some(held => cards.active(held) && opens(held.card, lesson))
    );
  }

  function info({ data, visitor }: Call) {
    const found = all.find(one => one.id === Number(data.id));
    if (!found) throw new Refusal(404, '内容不存在或已下架');
    const contents = videos
      .filter(one => one.lesson_id === found.id)
      .map(({ lesson_id: _lesson, img: _img, ...video }) => {
        const can_play = canPlay(found, video.id, visitor());
        // The address is blanked along with the flag, since a client could otherwise play the
        // video while ignoring can_play.
        return { ...video, can_play, url: can_play ? video.url : '' };
      });
    const { polyv_live_channel: live, ...record } = notes.withNote(RELATION.lesson, found, visitor());
    const isOpen = contents.every(video => video.can_play);
    // The live address follows the strictest case: a single locked video hides it. A lesson
    // without a live channel passes its empty value through.
    return { ...record, contents, polyv_live_channel: live && { ...live, url: isOpen ? live.url : '' } };
  }

  return {
    ...contentEndpoints(studio, 'lesson', RELATION.lesson, all),
    'GET /server/lesson/info': info,
    'GET /server/lesson/playbackConfig': () => ({ android_course_player_mode: 'native' }),
    'POST /server/lesson/recordDuration': call => {
      const member = call.member();
      const second = Number(call.data.second);
      // Written as a negation so that NaN, from a missing or non-numeric value, is refused
      // together with negative numbers. Zero is accepted.
      if (!(second >= 0)) throw new Refusal(400, '观看时长有误');
      // Time is added up per member across all lessons: 120 seconds followed by 30 gives 150.
      watched.set(member.id, (watched.get(member.id) ?? 0) + second);
      return {};
    },
    'POST /server/lesson/myLesson': call => {
      // A member with no entry owns nothing and gets an empty page. The result follows the order
      // of the lesson list, not that of the owned ids.
      const ids = owned.get(call.member().id) ?? [];
      return paged(
        all.filter(one => ids.includes(one.id)),
        call.data,
      );
    },
  };
};

export default lesson;
