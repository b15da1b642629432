import { useLoad } from '@/components/useLoad';
import { memberCardService } from '@/services/memberCard';

/** All lessons that a card opens. */
export const useCardLessons = (id: number) =>
  useLoad(signal => memberCardService.courseList({ id, page: 1, rows: 10000 }, { signal }), { subject: id });
