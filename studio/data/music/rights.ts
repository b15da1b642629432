/*
 * Turns a member's cards into answers about music: until when something is allowed, how much of
 * it, and which albums play. `held` gathers the benefits in force with their end, and the other
 * methods read them from there at each call, so nothing is stored that could go stale. Playlists
 * and streams rely on these answers.
 */
import { type Member, Refusal, SAMPLE_TEACHER, type Studio } from '../../studio.ts';
import { albums } from '../albums.ts';
import { heldCards } from '../cards.ts';
import { DAY, now } from '../clock.ts';
import { purchases } from '../purchases.ts';
import { CAPABILITIES, type Capability, everything, type MusicBenefits } from './benefits.ts';

const YEAR = 365 * DAY;

/** What each member may do with the music, by their cards; a teacher of the studio may do everything. */
export const musicRights = (studio: Studio) => {
  const cards = studio.use(heldCards);

  function held(member: Member | undefined): { benefits: MusicBenefits; end: number }[] {
    if (!member) return [];
    if (member.id === SAMPLE_TEACHER.id) return [{ benefits: everything, end: now() + YEAR }];
    return cards.of(member).flatMap(one => {
      const benefits = one.card.music_benefits;
      return cards.active(one) && benefits ? [{ benefits, end: one.end || now() + YEAR }] : [];
    });
  }

  /** Until when a member may do something; 0 when they may not. */
  const until = (member: Member | undefined, key: Capability) =>
    Math.max(0, ...held(member).map(one => (one.benefits.capabilities[key] ? one.end : 0)));

  // An unknown album never plays and a free one plays for anybody, signed in or not. A paid album
  // needs a purchase, or one card that both allows full play and covers the album; two cards
  // cannot share these conditions.
  function playsAlbum(member: Member | undefined, id: number): boolean {
    const album = studio.use(albums).find(one => one.id === id);
    if (!album?.is_pay) return Boolean(album);
    if (member && studio.use(purchases).owns(member, 3, id)) return true;
    return held(member).some(
      ({ benefits: { scope, album_ids, capabilities } }) =>
        capabilities['music.full_play'] &&
        (scope === 'all' || (scope === 'albums' && album_ids.includes(id))),
    );
  }

  return {
    until,
    playsAlbum,
    demand(member: Member, key: Capability) {
      if (!until(member, key)) throw new Refusal(403, '当前功能需要相应会员权益');
    },
    /** The highest number that a member's cards allow of something: 0 is without a limit. */
    limit(member: Member, key: Capability, kind: 'limit' | 'tracks_per_list') {
      // Limits of 20 and 50 give 50, while 20 and 0 give 0. With no benefits held the result is
      // -Infinity, which refuses everything, so callers run `demand` first.
      const limits = held(member).map(one => one.benefits.capabilities[key]?.[kind] ?? 0);
      return limits.includes(0) ? 0 : Math.max(...limits);
    },
    record: (member: Member) => ({
      server_time: now(),
      lease_expires_at: now() + 3 * DAY,
      capabilities: Object.fromEntries(
        CAPABILITIES.map(key => [key, { allowed: until(member, key) > 0, expires_at: until(member, key) }]),
      ),
    }),
  };
};
