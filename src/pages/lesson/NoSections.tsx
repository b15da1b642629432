import { ListEmptyView } from '@/components/list/ListEmptyView';
import { type LessonRecord, sectionsOf } from '@/services/lesson';

/** In the place of a lesson's videos: there are none yet, or the studio doesn't name them. */
export const NoSections = ({ lesson }: { lesson: LessonRecord }) => (
  <ListEmptyView desc={sectionsOf(lesson) ? '课程还没有小节' : '暂时无法显示课程小节'} />
);
