import type { MusicResource, OfflineGrant, SignedStream } from '@/services/music';
import { mt } from './shared/texts';
import type { MusicTrack } from './tracks';

/** What becomes of a track that plays. */
export type Verdict =
  | { do: 'on' }
  | { do: 'keep'; grant: OfflineGrant }
  | { do: 'stream'; stream: SignedStream }
  | { do: 'stop'; reason?: string };

export const isOver = (end: number | undefined, now: number) => Boolean(end && end <= now);

/**
 * By what the studio says about the track; nothing when it can't be reached. Then a stream plays on, as the address gives
 * no more than what has been loaded, but a copy no longer than its leave.
 */
export function judge(track: MusicTrack, answer: MusicResource | undefined, now: number): Verdict {
  const { offlineAccount, offlineExpires, offlineVersion, playbackExpires } = track;
  if (!answer)
    return offlineAccount && isOver(offlineExpires, now)
      ? { do: 'stop', reason: mt('copyEnded') }
      : { do: 'on' };
  const { can_play, playback, can_offline, offline: grant } = answer;
  const isSame = !offlineVersion || offlineVersion === grant?.version;
  if (offlineAccount && can_offline && grant && isSame && !isOver(grant.expires_at, now))
    return { do: 'keep', grant };
  if (can_play && playback) return { do: 'stream', stream: playback };
  if (can_play && !offlineAccount && !isOver(playbackExpires, now)) return { do: 'on' };
  return { do: 'stop', reason: answer.playback_message || answer.offline_message || undefined };
}
