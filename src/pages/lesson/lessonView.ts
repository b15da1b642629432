import { type PurchasedKey, purchasedKey } from '@/models/virtualOrder';
import type { LessonRecord, LessonSection } from '@/services/lesson';
import { RelationTypeEnum } from '@/services/relationType';
import type { LessonPlace } from './player/lessonPlaces';

export const relationOf = ({ id }: Pick<LessonRecord, 'id'>) => ({
  relation_type: RelationTypeEnum.LESSON,
  relation_id: id,
});

/** Whether the lesson is still to be bought: a membership opens lessons that are sold, too. */
export function isForSale(lesson: LessonRecord, purchased: readonly PurchasedKey[]): boolean {
  const { is_pay, contents = [] } = lesson;
  if (!is_pay || purchased.includes(purchasedKey(relationOf(lesson)))) return false;
  return contents.length === 0 || contents.some(section => !section.can_play);
}

/** The section that was asked for, else the one where the member left, else the first. */
export const firstSection = (
  contents: readonly LessonSection[],
  wanted?: number,
  place?: LessonPlace,
): LessonSection | undefined =>
  contents.find(({ id }) => id === wanted) ??
  contents.find(({ id }) => id === place?.content_id) ??
  contents[0];
