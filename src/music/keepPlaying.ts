import { reachability } from '@/platform/reachability';
import type { SignedStream } from '@/services/music';
import { toasts } from '@/utils/toasts';
import { changes, type Test } from './changes';
import { deviceSeconds } from './clock';
import { resetMusicPlayback } from './playback';
import { player } from './player';
import { isUnanswered, resolveMusicFiles, SOON, withStream } from './resolveFiles';
import { mt } from './shared/texts';
import type { MusicTrack } from './tracks';
import { isOver } from './verdict';

/** So many tracks are asked about in place of one that may not play. */
const TRIES = 4;

/**
 * Gives the playing track an address that holds, if its own ends before the track does or its file is an old one, or
 * if it plays from a copy that may no longer be kept.
 */
export async function renewMusicStream(track: MusicTrack, stream: SignedStream, alive: Test): Promise<void> {
  if (!changes.isIdle()) return;
  await changes.make(() => {
    const { track: active, index, interrupted, state, position, duration, rate } = player.read();
    if (!alive() || interrupted || active?.url !== track.url) return;
    const left = (active.playbackExpires ?? 0) - deviceSeconds();
    const needed =
      state === 'playing' && duration > 0 ? (duration - position) / rate : Number.POSITIVE_INFINITY;
    const holds = left > Math.min(SOON, needed);
    if (state !== 'failed' && !active.offlineAccount && holds && active.musicVersion === stream.version)
      return;
    player.replace(index, withStream(active, stream));
  });
}

/** The next track's address may have ended while the one before played: it is renewed before its turn comes. */
export async function renewNextTrack(account: number, alive: Test): Promise<void> {
  const { queue, index, duration, position } = player.read();
  const next = queue[(index + 1) % queue.length];
  if (!changes.isIdle() || !next?.playbackExpires || next.offlineAccount || queue.length < 2) return;
  if (next.playbackExpires > deviceSeconds() + Math.max(0, duration - position) + (next.duration || SOON))
    return;
  const [fresh] = await resolveMusicFiles([next], account);
  await changes.make(() => {
    const place = player.read().queue.indexOf(next);
    if (alive() && fresh && place >= 0 && place !== player.read().index) player.replace(place, fresh);
  });
}

/** A stream that failed, or that the member has paused, goes on from the copy that was saved meanwhile. */
export async function promoteCachedTrack(account: number, alive: Test): Promise<void> {
  const harmless = () => {
    const { state, wanted, interrupted } = player.read();
    return alive() && !interrupted && (state === 'failed' || (state === 'paused' && !wanted));
  };
  const { track } = player.read();
  if (!changes.isIdle() || !harmless() || !track?.album_id || track.offlineAccount) return;
  await changes.make(async () => {
    const [copy] = await resolveMusicFiles([track], account, false);
    const { track: active, index } = player.read();
    if (copy?.offlineAccount && active === track && harmless()) player.replace(index, copy);
  });
}

/** Loads the track that failed anew and plays it from where it was. */
export const retryMusicTrack = (account: number): Promise<void> =>
  changes.make(async current => {
    const { track } = player.read();
    if (!track) return;
    const [fresh] = await resolveMusicFiles([track], account);
    const { track: active, index, position } = player.read();
    if (!fresh || !current() || active !== track) return;
    if (fresh.url === active.url) player.skipTo(index, position);
    else player.replace(index, fresh);
    player.play();
  });

/** The tracks of the queue as they come after the playing one. */
function othersInTurn(): MusicTrack[] {
  const { queue, index } = player.read();
  return [...queue.slice(index + 1), ...queue.slice(0, index)];
}

function goOnWith([next, fresh]: [MusicTrack, MusicTrack]): void {
  const place = player.read().queue.indexOf(next);
  player.replace(place, fresh);
  player.skipTo(place);
}

/** The next track that is kept on the phone, and how it plays from there. */
async function nextKept(account: number): Promise<[MusicTrack, MusicTrack] | undefined> {
  for (const next of othersInTurn()) {
    const [copy] = await resolveMusicFiles([next], account, false).catch(() => []);
    if (copy?.offlineAccount) return [next, copy];
  }
  return undefined;
}

/** The next track that can be played; if only the studio doesn't answer, one whose address still holds will do. */
async function nextPlayable(account: number, wanted: Test): Promise<[MusicTrack, MusicTrack] | undefined> {
  for (const next of othersInTurn().slice(0, TRIES)) {
    if (!wanted()) return undefined;
    try {
      const [fresh] = await resolveMusicFiles([next], account);
      if (fresh) return [next, fresh];
    } catch (error) {
      if (!isUnanswered(error)) continue;
      const kept = await nextKept(account);
      if (kept || (await reachability.fetch()).connected === false) return kept;
      const stream = othersInTurn().find(
        one => !one.offlineAccount && !isOver(one.playbackExpires, deviceSeconds()),
      );
      return stream && [stream, stream];
    }
  }
  return nextKept(account);
}

/** The playing track may not go on: one of those after it takes its turn, or there is silence, and why. */
export const passOverTrack = (
  track: MusicTrack,
  account: number,
  alive: Test,
  reason = mt('unavailable'),
): Promise<void> =>
  changes.make(async current => {
    const wanted = () => alive() && current() && player.read().track?.id === track.id;
    const next = await nextPlayable(account, wanted);
    if (!wanted()) return;
    if (next) return goOnWith(next);
    await resetMusicPlayback();
    toasts.info(reason);
  });

/** A track that can't be had without a network gives way to the next one that is kept on the phone. */
export const goOnWithCopy = (account: number, alive: Test): Promise<void> =>
  changes.make(async current => {
    const { track } = player.read();
    const next = await nextKept(account);
    const { track: active, state } = player.read();
    if (next && alive() && current() && active === track && state === 'failed') goOnWith(next);
  });
