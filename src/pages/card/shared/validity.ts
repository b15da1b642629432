import dayjs from 'dayjs';

/** Unix seconds or milliseconds, as a number or text, or a date text. */
type CardDate = number | string | undefined;

/** How long a membership card holds. */
export type MemberCardValidity =
  { kind: 'PERMANENT' } | { kind: 'RANGE'; startAt: CardDate; endAt: CardDate };

const DATE_TEXT =
  /^(\d{4}-\d{2}-\d{2})(?:[T ](?:[01]\d|2[0-3]):[0-5]\d(?::[0-5]\d(?:\.\d+)?)?(?:Z|[+-]\d{2}:\d{2})?)?$/;

function readDate(value: CardDate): number {
  const text = String(value ?? '').trim();
  if (/^\d+$/.test(text)) {
    const number = Number(text);
    if (number > 1e12) return number;
    return number > 1e9 ? number * 1000 : Number.NaN;
  }
  const date = DATE_TEXT.exec(text)?.[1];
  // The 30th of February is read as a day in March.
  return date && dayjs(date).format('YYYY-MM-DD') === date ? dayjs(text).valueOf() : Number.NaN;
}

/** A card just bought starts now by the studio's clock, and the phone's may be behind. */
const CLOCKS_DIFFER = 60_000;

/** A card's state as the studio has told it, until the card's time has passed. */
export const statusAt = (status: string, validity: MemberCardValidity, now: number): string =>
  status === 'active' && validity.kind === 'RANGE' && readDate(validity.endAt) < now ? 'expired' : status;

export function deriveValidity(
  validity: MemberCardValidity,
  now: number,
): { isActive: boolean; expireText: string } {
  if (validity.kind === 'PERMANENT') return { isActive: true, expireText: '永久有效' };
  const start = readDate(validity.startAt);
  const end = readDate(validity.endAt);
  if (Number.isNaN(start + end)) return { isActive: true, expireText: '有效期信息异常' };
  const date = dayjs(end).format('YYYY-MM-DD');
  return {
    isActive: start <= now + CLOCKS_DIFFER && now <= end,
    expireText: now <= end ? `有效期至 ${date}` : `已于 ${date} 到期`,
  };
}
