import type { AppointmentSession } from '../../shared/api/records';
import { sessionTitleFromCourseMap } from '../../shared/rules/scheduleRules';
import { WEEK_COLUMN_WIDTH } from '../scheduleLayout';
import type { CourseTitles } from '../scheduleLists';
import { type SessionOffer, sessionOffer } from '../sessionFacts';

const CARD_GAP = 8;
export const CARD_PADDING = 8;
export const ROW_GAP = 6;
export const TITLE_SIZE = 13;
export const REASON_SIZE = 10;
export const LINE = { time: 17, title: 17, teacher: 18, seats: 15, reason: 14 };

/** No character is wider than its size, so that no text needs more lines than this. */
const linesOf = (text: string, size: number): number =>
  Math.min(2, Math.ceil((text.length * size) / (WEEK_COLUMN_WIDTH - 2 * CARD_PADDING)));

export interface WeekCard {
  index: number;
  session: AppointmentSession;
  title: string;
  offer: SessionOffer;
  top: number;
  height: number;
}

/**
 * The cards of a column from top to bottom. Their places are known without drawing them, so that only those near the
 * view need to be drawn.
 */
export function weekCards(
  sessions: AppointmentSession[],
  titles: CourseTitles,
  loggedIn: boolean,
  textScale: number,
): WeekCard[] {
  let top = 0;
  return sessions.map((session, index) => {
    const title = sessionTitleFromCourseMap(session, titles);
    const offer = sessionOffer(session, loggedIn);
    // The state beside the seats may say it already.
    const reason = offer.reason === offer.text ? '' : offer.reason;
    const titleLines = linesOf(title, TITLE_SIZE * textScale);
    const reasonLines = linesOf(reason, REASON_SIZE * textScale);
    const text = LINE.time + titleLines * LINE.title + LINE.teacher + LINE.seats + reasonLines * LINE.reason;
    const height = Math.ceil(text * textScale) + 2 * CARD_PADDING + (reason ? 4 : 3) * ROW_GAP;
    const card = { index, session, title, offer: { ...offer, reason }, top, height };
    top += height + CARD_GAP;
    return card;
  });
}

/** The cards that reach into a stretch of their column. */
export const cardsBetween = (cards: WeekCard[], from: number, to: number): WeekCard[] =>
  cards.filter(({ top, height }) => top + height > from && top < to);

const SMALLEST_STEP =
  LINE.time + LINE.title + LINE.teacher + LINE.seats + 2 * CARD_PADDING + 3 * ROW_GAP + CARD_GAP;

/** A card that leaves the stretch hands its views to the one that comes in. */
export const slotOf = ({ index }: WeekCard, from: number, to: number): number =>
  index % (Math.ceil((to - from) / SMALLEST_STEP) + 1);
