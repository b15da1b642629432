import { appState } from '@/platform/appState';
import { reachability } from '@/platform/reachability';
import type { MusicResource } from '@/services/music';
import { AutomaticMusicCache, allowsAutomaticCache } from './automaticCache';
import { musicCacheSettings } from './cacheMode';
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
import { resetMusicPlayback } from './playback';
import { player } from './player';
import { playingCopies } from './playingCopies';
import { offlineMetadata } from './preparation';
import { allowsMusic, refreshMusicRights } from './rights';
import type { MusicTrack } from './tracks';

const EVERY = 15_000;
/** The studio is asked about one track, and about the rights, at most this often. */
const ASK_AGAIN = 60_000;
/** A track that has played this long without waiting leaves room for a download. */
const SMOOTH = 15_000;

const passed = (seconds: number | undefined) => Boolean(seconds && seconds <= deviceSeconds());

/** Looks after what plays for one member, 0 for a guest, until it is ended. */
export function supervise(member: number): () => void {
  const library = member > 0 ? musicOffline(member) : undefined;
  const cache =
    library &&
    new AutomaticMusicCache({
      available: id => library.available(id),
      resource: musicService.resource,
      save(id, grant, wishes) {
        const { track } = player.read();
        return library.save(id, grant, {
          ...wishes,
          ...(track && String(track.id) === id && { track: offlineMetadata(track) }),
        });
      },
    });
  const askAt = new Map<string, number>();
  const mendedAt = new Map<string, number>();
  /** Why the studio no longer gives the playing track. */
  let refusal: string | undefined;
  let rightsAt = 0;
  let smoothSince = 0;
  let seen = '';
  let checking = false;
  let again = false;
  let stopped = false;

  const alive = () => !stopped;
  const isPlaying = (track: MusicTrack) => player.read().track?.id === track.id;

  /** Asks about a track when it is time to; undefined when it isn't, null when no answer came: then soon again. */
  async function ask(track: MusicTrack, now = false): Promise<MusicResource | null | undefined> {
    const id = String(track.id);
    // A track that has just begun has just been asked about.
    const due = askAt.get(id) ?? Number.POSITIVE_INFINITY;
    if (!now && Date.now() < due) {
      if (!askAt.has(id)) askAt.set(id, Date.now() + ASK_AGAIN);
      return undefined;
    }
    askAt.set(id, Date.now() + ASK_AGAIN);
    return musicService.resource(id).catch(() => {
      askAt.set(id, 0);
      return null;
    });
  }

  async function silence(track: MusicTrack): Promise<void> {
    if (alive() && isPlaying(track)) await resetMusicPlayback();
  }

  async function checkSpeed(): Promise<void> {
    if (player.read().rate === 1 || Date.now() < rightsAt + ASK_AGAIN) return;
    rightsAt = Date.now();
    const rights = await refreshMusicRights(member);
    if (alive() && !allowsMusic(rights, member, 'music.speed', deviceSeconds())) player.setRate(1);
  }

  /** False when the studio no longer lets the member play the track. */
  async function checkStream(track: MusicTrack): Promise<boolean> {
    const answer = await ask(track);
    // A network that is away silences no class: what has been loaded plays on, and no old address gives more.
    if (!answer) return true;
    refusal = answer.playback_message || undefined;
    if (!answer.can_play || (passed(track.playbackExpires) && !answer.playback)) return false;
    if (answer.playback) await renewMusicStream(track, answer.playback, alive);
    return true;
  }

  /** The same for a copy on the device. An answer in time prolongs it without touching the sound. */
  async function checkCopy(track: MusicTrack): Promise<boolean> {
    const answer = await ask(track, passed(track.offlineExpires));
    if (!answer || !library) return !passed(track.offlineExpires);
    const { can_offline, offline, offline_message } = answer;
    refusal = offline_message || undefined;
    if (!can_offline || !offline || (track.offlineVersion && track.offlineVersion !== offline.version)) {
      await library.revoke(String(track.id));
      return false;
    }
    const { expires_at } = await library.save(String(track.id), offline, { track: offlineMetadata(track) });
    const { track: active, index } = player.read();
    if (alive() && active && isPlaying(track))
      player.replace(index, { ...active, offlineExpires: expires_at });
    return expires_at > deviceSeconds();
  }

  async function cacheTrack(track: MusicTrack): Promise<void> {
    if (!cache || !appState.isActive() || Date.now() < smoothSince + SMOOTH) return;
    const [network, mode] = await Promise.all([reachability.fetch(), musicCacheSettings.read(member)]);
    const conditions = { mode, connected: network.connected === true, unmetered: network.unmetered };
    if (alive() && appState.isActive() && allowsAutomaticCache(conditions)) await cache.cache(track);
  }

  async function look(): Promise<void> {
    const { track } = player.read();
    library?.protect(playingCopies(member));
    if (!track) return;
    if (track.offlineAccount && track.offlineAccount !== member) {
      await silence(track);
      return;
    }
    if (!track.album_id) return;
    await checkSpeed();
    const allowed = await (track.offlineAccount ? checkCopy(track) : checkStream(track));
    if (!alive()) return;
    if (!allowed) {
      await passOverTrack(track, member, alive, refusal);
      return;
    }
    await promoteCachedTrack(member, alive);
    if (member > 0 && player.read().state === 'failed' && (await reachability.fetch()).connected === false)
      await goOnWithCopy(member, alive);
    await renewNextTrack(member, alive);
    const now = player.read();
    if (alive() && now.track && !now.track.offlineAccount && now.state === 'playing')
      void cacheTrack(now.track).catch(() => undefined);
  }

  async function check(): Promise<void> {
    again = true;
    if (checking) return;
    checking = true;
    while (again && alive() && !player.read().interrupted) {
      again = false;
      await look().catch(() => undefined);
    }
    checking = false;
  }

  /** A stream that broke off gets a new address without waiting, but not again and again. */
  function mend(id: string): void {
    if (Date.now() < (mendedAt.get(id) ?? 0) + ASK_AGAIN) return;
    mendedAt.set(id, Date.now());
    askAt.set(id, 0);
  }

  /** The position moves all the time; only another track or state is worth a look. */
  function follow(): void {
    const { track, state } = player.read();
    const now = `${track?.id} ${state}`;
    if (now === seen) return;
    seen = now;
    smoothSince = Date.now();
    if (state === 'loading') cache?.cancel();
    if (state === 'failed' && track) mend(String(track.id));
    void check();
  }

  function changed(): void {
    cache?.cancel();
    void check();
  }

  follow();
  const timer = setInterval(check, EVERY);
  const ends = [
    player.subscribe(follow),
    appState.subscribe(changed),
    reachability.subscribe(changed),
    musicCacheSettings.subscribe(changed),
    library?.subscribe(() => void check()),
  ];
  return () => {
    stopped = true;
    clearInterval(timer);
    for (const end of ends) end?.();
    cache?.cancel();
    library?.protect([]);
  };
}
