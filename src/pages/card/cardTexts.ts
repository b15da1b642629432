/*
 * Turns the raw fields of a card, on sale or held, into the short texts that describe its term,
 * expiry, status and benefits. The functions keep no state; those that depend on time take now
 * from the caller. Expiry and status both start from validityOf, so they judge the same span.
 */
import { percentOff } from '@/components/price/amount';
import { tx } from '@/i18n/tx';
import { type MusicText, mt } from '@/music/shared/texts';
import type { CardTerms, MemberCardRecord, MusicBenefits, UserCardRecord } from '@/services/memberCard';
import { courseModeOf, deriveCourseModeCopy, validityOf } from './shared/cardView';
import { deriveValidity, statusAt } from './shared/validity';

export interface Benefit {
  title: string;
  text?: string;
}

const SCOPES: Record<MusicBenefits['scope'], MusicText> = {
  all: 'allMusic',
  free: 'freeMusic',
  albums: 'selectedAlbums',
};

/**
 * Rows are shown in this order, whatever the order of the keys in the record. A capability without
 * a row here is left out.
 */
const CAPABILITIES: [key: string, text: MusicText][] = [
  ['music.full_play', 'fullPlay'],
  ['music.speed', 'speed'],
  ['music.favorite', 'favorite'],
  ['music.note', 'note'],
  ['music.offline', 'offline'],
  ['music.playlist', 'playlists'],
  ['music.playlist_share', 'copyShare'],
  ['music.original_export', 'original'],
];

/** How long a card holds once it is bought, as far as the studio tells. */
export function termOf({ valid_time_choice, valid_days }: MemberCardRecord): string {
  // Choice 1 wins whatever valid_days says, so 1 with 0 days is permanent. Choice 2 without days
  // gives an empty text, as an unknown choice does.
  if (valid_time_choice === 1) return '永久有效';
  return valid_time_choice === 2 && valid_days ? `有效期 ${valid_days} 天` : '';
}

export const expiryOf = (held: UserCardRecord, now: number): string =>
  deriveValidity(validityOf(held), now).expireText;

export const statusOf = (held: UserCardRecord, now: number): string =>
  statusAt(held.status, validityOf(held), now);

/** What a card gives in lessons and in the shop. */
export function benefitsOf(card: CardTerms): Benefit[] {
  const { lesson_select_mode, discount_choice, discount_rate, free_freight_choice } = card;
  // A missing rate becomes NaN, and NaN > 0 is false, so no discount is listed for it.
  const rate = Number(discount_rate);
  // A card that is held comes with the rate alone.
  const isReduced = rate > 0 && ('member_card_user_id' in card || discount_choice === 1);
  return [
    { title: '视频课程', text: deriveCourseModeCopy(courseModeOf(lesson_select_mode)) },
    ...(isReduced
      ? [{ title: '商城折扣', text: tx('会员价 {{rate}} 折', { rate, off: percentOff(rate) }) }]
      : []),
    ...(free_freight_choice === 1 ? [{ title: '商城包邮', text: '订单免运费' }] : []),
  ];
}

/** What a card gives in music; the first names what it may be used on. */
export function musicBenefitsOf({ music_benefits: music }: CardTerms): Benefit[] {
  if (!music?.capabilities) return [];
  const allowed = CAPABILITIES.flatMap(([key, name]) => {
    const allowance = music.capabilities[key];
    if (!allowance) return [];
    const { limit, tracks_per_list } = allowance;
    // A limit of 0 adds no text. When nothing was added, join gives '' and the wording for
    // unlimited takes over; 20 and 200 give two parts with a dot between them.
    const limits = [
      ...(limit > 0 ? [`${mt('quota')} ${limit}`] : []),
      ...(tracks_per_list ? [`${mt('tracksPerPlaylist')} ${tracks_per_list}`] : []),
    ];
    return [{ title: mt(name), text: limits.join(' · ') || mt('unlimited') }];
  });
  // A scope that SCOPES doesn't know is named as selected albums.
  return [{ title: mt(SCOPES[music.scope] ?? 'selectedAlbums') }, ...allowed];
}
