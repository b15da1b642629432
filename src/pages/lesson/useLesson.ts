import { type Load, useLoad } from '@/components/useLoad';
import { type LessonRecord, lessonService } from '@/services/lesson';
import { useMemberId } from '@/store/hooks';
import { type LessonPlace, placeIn } from './player/lessonPlaces';

export interface OpenedLesson {
  lesson: LessonRecord;
  /** Where the member has left it. */
  place?: LessonPlace;
}

/** A lesson; what the screen before has handed over stands there until it has come. */
export function useLesson(id: number, given?: LessonRecord): Load<OpenedLesson> {
  const member = useMemberId();
  return useLoad<OpenedLesson>(
    async (signal, show, last) => {
      const place = await placeIn(member, id);
      const lesson = last?.lesson ?? given;
      if (lesson) show({ lesson, place });
      const { result, ...reply } = await lessonService.info({ id }, { signal });
      return { ...reply, result: result && { lesson: result, place } };
    },
    { subject: id, onReturn: true },
  );
}
