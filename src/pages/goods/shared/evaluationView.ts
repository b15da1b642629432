import type { GoodsEvaluationRecord } from '@/services/goods';

const DAY = 24 * 60 * 60;

/** When the buyer wrote again: on the same day, or so many days after. */
export function laterReviewTitle({
  create_time,
  additional_time,
}: Pick<GoodsEvaluationRecord, 'create_time' | 'additional_time'>): string {
  if (!additional_time) return '追评';
  const days = Math.trunc((additional_time - create_time) / DAY);
  return days > 0 ? `${days}天后追评` : '当天追评';
}

/** Whether the buyer has written again, be it with pictures alone. */
export const hasLaterReview = ({ additional_content, additional_images }: GoodsEvaluationRecord) =>
  !!additional_content || !!additional_images?.length;
