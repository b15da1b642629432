import { playback as orders } from '@/store/playback';
import { Listeners } from '@/utils/listeners';
import { changes, type Test } from './changes';
import { deviceSeconds } from './clock';
import { ensureTrackPlayerReady, player } from './player';
import { isUnanswered, refusal, resolveMusicFiles, SOON } from './resolveFiles';
import { tellMusicStarted } from './shared/started';
import { type MusicTrack, normalizeMusicList, uniqueTracks } from './tracks';

const SLICE = 4;
const always: Test = () => true;

/** The tracks that the member chose, while the queue is still being filled with them. */
let filling: { tracks: readonly MusicTrack[]; anchor: string } | undefined;
let selections = 0;
/** The member has chosen something else: nothing waits any longer for the track before. */
let overtake = () => {};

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

const sameId = (id: unknown) => (track: MusicTrack) => String(track.id) === String(id);

interface Selection {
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
  await changes.make(async current => {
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
      slice.map(track =>
        resolveMusicFiles([track], account, !holds(track)).catch(error =>
          isUnanswered(error) ? [track] : [],
        ),
      ),
    );
    await changes.make(current => {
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

/** Silence at once; what was on its way to the player never gets there. */
export async function resetMusicPlayback(): Promise<void> {
  overtake();
  changes.drop();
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
