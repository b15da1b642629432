import type { IncludeCourseMode, MemberCardView } from '@/pages/card/shared/cardView';
import type { MemberCardValidity } from '@/pages/card/shared/validity';
import type { UserCardInfo } from '@/services/memberCard';
import type { AssetsInfo, CurrentMemberCard } from '@/services/user';

/** The card as its member holds it. */
export interface MemberCardUserView {
  memberCardUserId: string;
  memberCardId: string;
  /** "active", "expired" or another text. */
  status: string;
  validity: MemberCardValidity;
  lessonSelectMode?: number;
}

const COURSE_MODES: Record<number, IncludeCourseMode> = { 1: 'ALL', 2: 'CATEGORY' };

function validityOf(card: CurrentMemberCard): MemberCardValidity {
  const dated = card.valid_time_choice === 2 && card.expire_end_time;
  if (!dated) return { kind: 'PERMANENT' };
  return { kind: 'RANGE', startAt: card.expire_start_time, endAt: card.expire_end_time };
}

export function cardView(card: CurrentMemberCard | null): MemberCardView | undefined {
  if (!card?.title) return undefined;
  const { member_card_id, title, lesson_select_mode } = card;
  return {
    id: String(member_card_id ?? ''),
    title: String(title),
    price: 0,
    validity: validityOf(card),
    includeCourseMode: COURSE_MODES[lesson_select_mode ?? 0] ?? 'COURSE',
    lessonSelectMode: lesson_select_mode,
  };
}

export function cardUserView(card: CurrentMemberCard | null): MemberCardUserView | undefined {
  if (!card) return undefined;
  return {
    memberCardUserId: String(card.member_card_user_id),
    memberCardId: String(card.member_card_id ?? ''),
    status: card.status ?? 'none',
    validity: validityOf(card),
    lessonSelectMode: card.lesson_select_mode,
  };
}

export const normalizeStatus = (cardUser?: MemberCardUserView): string => cardUser?.status ?? 'none';

/** Such a card renews itself in the App Store. */
export const isAppStoreSubscription = (order: UserCardInfo['order']): boolean =>
  order?.payment_code === 'apple_pay' && Boolean(order.apple_original_transaction_id);

export const levelTag = ({ level }: AssetsInfo): string =>
  typeof level?.title === 'string' ? level.title.trim() : '';
