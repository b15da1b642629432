/*
 * Turns the service's member card into two views, one of the card itself and one of the member's
 * hold on it. The views are made apart, so one can exist without the other.
 */
import { courseModeOf, type MemberCardView, validityOf } from '@/pages/card/shared/cardView';
import type { MemberCardValidity } from '@/pages/card/shared/validity';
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

/**
 * No card, or one without a title, gives `undefined`. The price is set to 0, not read from the
 * card.
 */
export function cardView(card: CurrentMemberCard | null): MemberCardView | undefined {
  if (!card?.title) return undefined;
  const { member_card_id, title, lesson_select_mode } = card;
  return {
    id: String(member_card_id ?? ''),
    title: String(title),
    price: 0,
    validity: validityOf(card),
    includeCourseMode: courseModeOf(lesson_select_mode),
    lessonSelectMode: lesson_select_mode,
  };
}

/**
 * Needs only a card: ids become texts, so 7 turns into "7", and a missing status becomes "none".
 */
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

/**
 * A title that is missing, blank or no text gives an empty string.
 */
export const levelTag = ({ level }: AssetsInfo): string =>
  typeof level?.title === 'string' ? level.title.trim() : '';
