/*
 * Gives tracks an address they can be played from. `resolveMusicFiles` looks up the member's
 * copies once, then lets up to four workers call `resolve`, which prefers a copy, then a newly
 * signed address, then the one the track already has. A track that was resolved before can go
 * through again, because the marks of its earlier copy are taken off first. One refused track
 * rejects the whole call.
 */
import type { SignedStream } from '@/services/music';
import { NO_REPLY } from '@/utils/apiResponse';
import { MusicRequestError, musicService } from './musicService';
import { offlineCopies } from './offlineCopies';
import type { MusicTrack } from './tracks';

const AT_ONCE = 4;
/** An address that ends within these seconds is renewed. */
export const SOON = 120;

export const refusal = (message = '') => new MusicRequestError(message || '当前曲目暂不可播放');

/** Without a network nobody has said no. */
export const isUnanswered = (error: unknown) => error instanceof MusicRequestError && error.code === NO_REPLY;

type Copies = Awaited<ReturnType<typeof offlineCopies.available>>;

/** The track as it was before it played from a copy. */
const withoutCopy = ({
  offlineAccount,
  offlineExpires,
  offlineVersion,
  remoteUrl,
  ...track
}: MusicTrack): MusicTrack => ({ ...track, url: remoteUrl ?? track.url });

async function resolve(track: MusicTrack, copies: Copies, account: number, remote: boolean) {
  if (track.can_play === false) throw refusal(track.playback_message);
  const { artwork, ...plain } = withoutCopy(track);
  const base: MusicTrack = { ...plain, ...(artwork && { artwork }) };
  // A version on the track has to match exactly. Without one the address decides, and a copy that
  // has no address is accepted by its id alone.
  const copy = copies.find(
    ({ trackId, version, url }) =>
      trackId === String(base.id) &&
      (base.musicVersion ? version === base.musicVersion : !url || url === base.url),
  );
  if (copy)
    return {
      ...base,
      remoteUrl: base.url,
      url: copy.playUrl,
      offlineAccount: account,
      offlineExpires: copy.expires_at,
      offlineVersion: copy.version,
    };
  if (base.album_id && remote) {
    const { can_play, playback, playback_message } = await musicService.resource(String(base.id));
    if (!can_play || !playback) throw refusal(playback_message);
    return withStream(base, playback);
  }
  // Asks `track`, as `base` has lost this field. The copy it played from is gone and no new
  // address was fetched.
  if (track.offlineAccount) throw new Error('离线文件已失效，请重新载入音乐');
  return base;
}

export const withStream = (track: MusicTrack, { url, version, expires_at }: SignedStream): MusicTrack => ({
  ...withoutCopy(track),
  url,
  musicVersion: version,
  playbackExpires: expires_at,
});

/** Finds what each track can be played from now: the member's copy on this device, else an address of the studio. */
export async function resolveMusicFiles(
  tracks: readonly MusicTrack[],
  account: number,
  remote = true,
): Promise<MusicTrack[]> {
  const only = tracks.length === 1 ? tracks[0] : undefined;
  const copies = account > 0 ? await offlineCopies.available(account, only && String(only.id)) : [];
  const found: MusicTrack[] = [];
  // The workers share this one iterator, so each takes the next track that nobody has begun.
  // Writing by `place` keeps the input's order, whichever finishes first.
  const left = tracks.entries();
  const work = async () => {
    for (const [place, track] of left) found[place] = await resolve(track, copies, account, remote);
  };
  await Promise.all(Array.from({ length: Math.min(AT_ONCE, tracks.length) }, work));
  return found;
}
