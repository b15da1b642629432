import { appState } from '@/platform/appState';
import { reachability } from '@/platform/reachability';
import type { MusicResource, OfflineGrant } from '@/services/music';
import { cachePlaying } from './cachePlaying';
import type { Test } from './changes';
import { deviceSeconds } from './clock';
import {
  goOnWithCopy,
  passOverTrack,
  promoteCachedTrack,
  renewMusicStream,
  renewNextTrack,
} from './keepPlaying';
import { musicOffline } from './musicOffline';
import { musicService } from './musicService';
import { Pace } from './pace';
import { resetMusicPlayback } from './playback';
import { player } from './player';
import { playingCopies } from './playingCopies';
import { offlineMetadata } from './preparation';
import { allowsMusic, refreshMusicRights } from './rights';
import type { MusicTrack } from './tracks';
import { isOver, judge } from './verdict';

const EVERY = 15_000;
/** The studio is asked about what plays, and about the rights, at most this often. */
const ASK_AGAIN = 60_000;

/** One look at a time: whoever wants one meanwhile gets another after it. */
function looking(look: () => Promise<void>, may: Test) {
  let running = false;
  let again = false;
  return async () => {
    again = true;
    if (running) return;
    running = true;
    while (again && may()) {
      again = false;
      await look().catch(() => undefined);
    }
    running = false;
  };
}

/** Looks after what plays for one member, 0 for a guest, until it is ended. */
export function supervise(member: number): () => void {
  const library = member > 0 ? musicOffline(member) : undefined;
  const pace = new Pace(ASK_AGAIN);
  let ended = false;
  const alive = () => !ended;

  /** Nothing when it isn't time to ask, or no answer came: then soon again. */
  async function ask(track: MusicTrack): Promise<MusicResource | undefined> {
    // What has just begun has just been asked about.
    const due = pace.isDue('track', false);
    if (!due && !isOver(track.offlineExpires, deviceSeconds())) return undefined;
    return musicService.resource(String(track.id)).catch(() => {
      pace.free('track');
      return undefined;
    });
  }

  async function checkSpeed(): Promise<void> {
    if (player.read().rate === 1 || !pace.isDue('rights')) return;
    const rights = await refreshMusicRights(member);
    if (alive() && !allowsMusic(rights, member, 'music.speed', deviceSeconds())) player.setRate(1);
  }

  /** Prolongs the leave of a copy without touching the sound. */
  async function keep(track: MusicTrack, grant: OfflineGrant): Promise<void> {
    const saved = await library?.save(String(track.id), grant, { track: offlineMetadata(track) });
    const { track: active, index } = player.read();
    if (saved && alive() && active?.id === track.id)
      player.replace(index, { ...active, offlineExpires: saved.expires_at });
  }

  const renewNext = looking(() => renewNextTrack(member, alive), alive);
  let looked = 0;
  async function look(): Promise<void> {
    looked = Date.now();
    const { track } = player.read();
    library?.protect(playingCopies(member));
    if (track?.offlineAccount && track.offlineAccount !== member) return resetMusicPlayback();
    if (!track?.album_id) return;
    await checkSpeed();
    const answer = await ask(track);
    if (!alive()) return;
    const verdict = judge(track, answer, deviceSeconds());
    if (verdict.do === 'keep') await keep(track, verdict.grant);
    else if (answer && track.offlineAccount) await library?.revoke(String(track.id));
    if (verdict.do === 'stop') return passOverTrack(track, member, alive, verdict.reason);
    if (verdict.do === 'stream') await renewMusicStream(track, verdict.stream, alive);
    await promoteCachedTrack(member, alive);
    if (member > 0 && player.read().state === 'failed' && (await reachability.fetch()).connected === false)
      await goOnWithCopy(member, alive);
    // A slow answer about the next track holds up nothing for the one that plays.
    void renewNext();
  }
  const check = looking(look, () => alive() && !player.read().interrupted);

  let seen = '';
  /** The position moves all the time: it is worth a look as often as the timer, which a hidden Android app has not. */
  function follow(): void {
    const { track, state } = player.read();
    const now = `${track?.id} ${state}`;
    if (now === seen) {
      if (Date.now() >= looked + EVERY) void check();
      return;
    }
    seen = now;
    // A stream that broke off gets a new address without waiting, but not again and again.
    if (state === 'failed' && track && pace.isDue(`mend ${track.id}`)) pace.free('track');
    void check();
  }

  follow();
  const timer = setInterval(check, EVERY);
  const ends = [
    player.subscribe(follow),
    appState.subscribe(check),
    reachability.subscribe(check),
    library?.subscribe(check),
    member > 0 ? cachePlaying(member) : undefined,
  ];
  return () => {
    ended = true;
    clearInterval(timer);
    for (const end of ends) end?.();
    library?.protect([]);
  };
}
