import { type PurchasedKey, purchasedKey } from '@/models/virtualOrder';
import { type LessonRecord, type LessonSection, mayWatch, priceOf, sectionsOf } from '@/services/lesson';
import { RelationTypeEnum } from '@/services/relationType';
import type { LessonPlace } from './player/lessonPlaces';

export const relationOf = ({ id }: Pick<LessonRecord, 'id'>) => ({
  relation_type: RelationTypeEnum.LESSON,
  relation_id: id,
});

/** Whether the lesson is still to be bought: only what is known to be closed, as a membership opens lessons, too. */
export const isForSale = (lesson: LessonRecord, purchased: readonly PurchasedKey[]): boolean =>
  Boolean(priceOf(lesson)) && !purchased.includes(purchasedKey(relationOf(lesson))) && isClosed(lesson);

function isClosed(lesson: LessonRecord): boolean {
  const sections = sectionsOf(lesson);
  const live = lesson.polyv_live_channel;
  // Without videos it is a broadcast, whose address comes to those who may watch it.
  if (sections?.length === 0 && live) return !live.url;
  return sections?.some(section => mayWatch(section) === false) ?? false;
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
