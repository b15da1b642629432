import type { UserCardInfo } from '@/services/memberCard';
import type { MemberCardValidity } from './validity';

/** Which courses a card opens. */
export type IncludeCourseMode = 'ALL' | 'CATEGORY' | 'COURSE';

/** A membership card as the screens show it. */
export interface MemberCardView {
  id: string;
  title: string;
  price: number;
  validity: MemberCardValidity;
  includeCourseMode: IncludeCourseMode;
  lessonSelectMode?: number;
}

const MODES: Record<number, IncludeCourseMode> = { 1: 'ALL', 2: 'CATEGORY' };

export const courseModeOf = (lesson_select_mode = 0): IncludeCourseMode =>
  MODES[lesson_select_mode] ?? 'COURSE';

interface Dated {
  valid_time_choice?: number;
  expire_start_time?: number;
  expire_end_time?: number;
}

export function validityOf(card: Dated): MemberCardValidity {
  const dated = card.valid_time_choice === 2 && card.expire_end_time;
  if (!dated) return { kind: 'PERMANENT' };
  return { kind: 'RANGE', startAt: card.expire_start_time, endAt: card.expire_end_time };
}

/** Such a card renews itself in the App Store. */
export const isAppStoreSubscription = (order: UserCardInfo['order']): boolean =>
  order?.payment_code === 'apple_pay' && Boolean(order.apple_original_transaction_id);

const COURSE_MODES: Record<string, string> = {
  ALL: '解锁全站所有课程',
  CATEGORY: '解锁指定分类课程',
  COURSE: '畅享本卡专属权益',
};

export const deriveCourseModeCopy = (mode?: string): string => COURSE_MODES[mode ?? ''] ?? '开通解锁课程';

/** What the member can do about a card that is theirs, was theirs or is not yet. */
export function deriveCta(status: string, isActive: boolean): { primaryText: string } {
  if (status === 'none') return { primaryText: '去开通' };
  return { primaryText: status === 'expired' || !isActive ? '重新开通' : '立即续费' };
}
