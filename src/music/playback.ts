import { playback as orders } from '@/store/playback';
import { NO_REPLY } from '@/utils/apiResponse';
import { Listeners } from '@/utils/listeners';
import { deviceSeconds } from './clock';
import { MusicRequestError } from './musicService';
import { offlineCopies } from './offlineCopies';
import { ensureTrackPlayerReady, player } from './player';
import { refusal, resolveMusicFiles, withStream } from './resolveFiles';
import { tellMusicStarted } from './shared/started';
import { type MusicTrack, normalizeMusicList, uniqueTracks } from './tracks';

const SLICE = 4;
/** An address that ends sooner than this is renewed. */
const SOON = 120;

type Test = () => boolean;
const always: Test = () => true;

/** The tracks that the member chose, while the queue is still being filled with them. */
let filling: { tracks: readonly MusicTrack[]; anchor: string } | undefined;
let selections = 0;
/** The member has chosen something else: nothing waits any longer for the track before. */
let overtake = () => {};
let resets = 0;
let pending = 0;
let tail: Promise<unknown> = Promise.resolve();

const listeners = new Listeners();
const queueChanged = () => listeners.tell();

/** All of the chosen tracks, those too that the player does not have yet. */
export const readMusicQueue = (): readonly MusicTrack[] => {
  const { queue } = player.read();
  return filling && queue.some(one => one.id === filling?.anchor) ? filling.tracks : queue;
};

export function subscribeMusicQueue(listener: () => void): () => void {
  const ends = [listeners.subscribe(listener), player.subscribe(listener)];
  return () => {
    for (const end of ends) end();
  };
}

/** Changes of the queue run one after another. After a sign-out those that were waiting do nothing. */
function change(step: (current: Test) => Promise<void> | void): Promise<void> {
  const made = resets;
  const current = () => made === resets;
  pending++;
  const run = tail
    .then(() => (current() ? step(current) : undefined))
    .catch((error: unknown) => {
      if (current()) throw error;
    })
    .finally(() => pending--);
  tail = run.catch(() => undefined);
  return run;
}

const sameId = (id: unknown) => (track: MusicTrack) => String(track.id) === String(id);

export interface Selection {
  tracks: readonly MusicTrack[];
  /** Begins here; without it at the first track. */
  selectedId?: number | string;
  /** The member, whose copies on this device are played; 0 for a guest. */
  account: number;
  /** Whether the member still waits for it. */
  wanted?: Test;
  /** Reads the whole list, where `tracks` are only what was at hand; called once the first track plays. */
  all?: () => Promise<readonly MusicTrack[]>;
}

/** Plays a track at once and fills the rest of the tracks in around it. */
export async function playMusicSelection(selection: Selection): Promise<void> {
  const { tracks: given, selectedId, account, wanted = always, all } = selection;
  const chosen = selectedId === undefined ? undefined : given.find(sameId(selectedId));
  if (chosen?.can_play === false) throw refusal(chosen.playback_message);
  const tracks = normalizeMusicList(uniqueTracks(given));
  const first = selectedId === undefined ? tracks[0] : tracks.find(sameId(selectedId));
  if (!first)
    throw refusal(chosen?.playback_message || given[0]?.playback_message || '所选音乐暂无可播放资源');

  overtake();
  const sounded = player.read().wanted;
  let latest = true;
  const overtaken = new Promise<undefined>(done => {
    overtake = () => {
      latest = false;
      done(undefined);
    };
  });
  await change(async current => {
    if (!latest) return;
    const ready = Promise.all([resolveMusicFiles([first], account), ensureTrackPlayerReady()]);
    const anchor = await Promise.race([overtaken, ready.then(([[found]]) => found)]);
    if (!anchor || !current() || !latest || !wanted()) return;
    const before = player.read();
    try {
      player.set([anchor]);
      // Who has paused the music meanwhile wants silence.
      if (before.wanted || !sounded) player.play();
    } catch (error) {
      player.set(before.queue, before.index, before.position);
      if (before.wanted) player.play();
      throw error;
    }
    const mine = ++selections;
    const chosenStill = () => mine === selections;
    tellMusicStarted();
    filling = { tracks, anchor: first.id.toString() };
    queueChanged();
    void fill(first, { tracks, account, all }, chosenStill)
      .catch(() => undefined)
      .then(() => {
        if (!chosenStill()) return;
        filling = undefined;
        queueChanged();
      });
  });
}

/** The list that it came with has an address for it that still plays: the studio need not be asked for another. */
const holds = ({ playbackExpires = 0 }: MusicTrack) => playbackExpires > deviceSeconds() + SOON;

async function fill(anchor: MusicTrack, { tracks, account, all }: Selection, chosenStill: Test) {
  const whole = normalizeMusicList(uniqueTracks((await all?.().catch(() => undefined)) ?? []));
  const list = whole.some(sameId(anchor.id)) ? whole : tracks;
  if (!chosenStill()) return;
  filling = { tracks: list, anchor: String(anchor.id) };
  queueChanged();

  const add = async (slice: readonly MusicTrack[], before?: number) => {
    const found = await Promise.all(
      slice.map(track => resolveMusicFiles([track], account, !holds(track)).catch(() => [])),
    );
    await change(current => {
      const { queue } = player.read();
      if (!current() || !chosenStill() || !queue.some(sameId(anchor.id))) return;
      player.add(found.flat(), before);
    });
  };
  const at = list.findIndex(sameId(anchor.id));
  for (let from = at + 1; from < list.length && chosenStill(); from += SLICE)
    await add(list.slice(from, from + SLICE));
  for (let end = at; end > 0 && chosenStill(); end -= SLICE)
    await add(list.slice(Math.max(0, end - SLICE), end), 0);
}

/** Gives the playing track an address that holds, if its own ends before the track does or its file is an old one. */
export async function renewMusicStream(
  track: MusicTrack,
  stream: { url: string; version: string; expires_at: number },
  alive: Test,
): Promise<void> {
  if (pending > 0) return;
  await change(() => {
    const { track: active, index, interrupted, state, position, duration, rate } = player.read();
    if (!alive() || interrupted || active?.url !== track.url || active.offlineAccount) return;
    const left = (active.playbackExpires ?? 0) - deviceSeconds();
    const needed =
      state === 'playing' && duration > 0 ? (duration - position) / rate : Number.POSITIVE_INFINITY;
    const holds = left > Math.min(SOON, needed);
    if (state !== 'failed' && holds && active.musicVersion === stream.version) return;
    player.replace(index, withStream(active, stream));
  });
}

/** The next track's address may have ended while the one before played: it is renewed before its turn comes. */
export async function renewNextTrack(account: number, alive: Test): Promise<void> {
  const { queue, index, duration, position } = player.read();
  const next = queue[(index + 1) % queue.length];
  if (pending > 0 || !next?.playbackExpires || next.offlineAccount || queue.length < 2) return;
  if (next.playbackExpires > deviceSeconds() + Math.max(0, duration - position) + (next.duration || SOON))
    return;
  const [fresh] = await resolveMusicFiles([next], account);
  await change(() => {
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
  if (pending > 0 || !harmless() || !track?.album_id || track.offlineAccount) return;
  await change(async () => {
    const [copy] = await resolveMusicFiles([track], account, false);
    const { track: active, index } = player.read();
    if (copy?.offlineAccount && active === track && harmless()) player.replace(index, copy);
  });
}

/** Loads the track that failed anew and plays it from where it was. */
export const retryMusicTrack = (account: number): Promise<void> =>
  change(async current => {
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

function goOnWith(next: MusicTrack, fresh: MusicTrack): void {
  const place = player.read().queue.indexOf(next);
  player.replace(place, fresh);
  player.skipTo(place);
}

/** The studio no longer gives the playing track: one of those after it takes its turn, or there is silence. */
export const passOverTrack = (track: MusicTrack, account: number, alive: Test): Promise<void> =>
  change(async current => {
    const isActive = () => alive() && current() && player.read().track?.id === track.id;
    for (const next of othersInTurn().slice(0, SLICE)) {
      const fresh = await resolveMusicFiles([next], account).then(
        ([found]) => found,
        // Without a network nobody says no.
        (error: unknown) =>
          error instanceof MusicRequestError && error.code !== NO_REPLY ? undefined : next,
      );
      if (!isActive()) return;
      if (fresh) return goOnWith(next, fresh);
    }
    if (isActive()) await resetMusicPlayback();
  });

/** A track that can't be had without a network gives way to the next one that is kept on the phone. */
export const goOnWithCopy = (account: number, alive: Test): Promise<void> =>
  change(async current => {
    const { track } = player.read();
    const kept = new Set((await offlineCopies.available(account)).map(copy => copy.trackId));
    const next = othersInTurn().find(one => kept.has(String(one.id)));
    const [copy] = next ? await resolveMusicFiles([next], account, false) : [];
    const { track: active, state } = player.read();
    if (next && copy?.offlineAccount && alive() && current() && active === track && state === 'failed')
      goOnWith(next, copy);
  });

/** Silence at once; what was on its way to the player never gets there. */
export async function resetMusicPlayback(): Promise<void> {
  overtake();
  resets++;
  selections++;
  filling = undefined;
  player.reset();
  queueChanged();
}

orders.reset = resetMusicPlayback;
orders.pause = () => player.pause();

let sounds = false;
player.subscribe(() => {
  const before = sounds;
  sounds = player.read().state === 'playing';
  if (sounds && !before) orders.pauseVideo();
});
