/*
 * Ties the player, the network, the app's state and the member's setting to the automatic cache.
 * Each new track or player state restarts an interval, and while a track plays each tick checks
 * the conditions and asks the cache to save it. The returned function unsubscribes, stops the
 * interval and cancels the download.
 */
import { appState } from '@/platform/appState';
import { reachability } from '@/platform/reachability';
import { AutomaticMusicCache, allowsAutomaticCache } from './automaticCache';
import { musicCacheSettings } from './cacheMode';
import { musicOffline } from './musicOffline';
import { musicService } from './musicService';
import { player } from './player';
import { offlineMetadata } from './preparation';

/** A track that has played this long without waiting leaves room for a download. */
const SMOOTH = 15_000;

/** Saves what plays for a member, on the networks that they allow, until it is ended. */
export function cachePlaying(member: number): () => void {
  const library = musicOffline(member);
  const cache = new AutomaticMusicCache({
    available: id => library.available(id),
    resource: musicService.resource,
    save(id, grant, wishes) {
      // The player may have moved on since the save began, so its metadata is added only when the
      // ids still match.
      const { track } = player.read();
      return library.save(id, grant, {
        ...wishes,
        ...(track && String(track.id) === id && { track: offlineMetadata(track) }),
      });
    },
  });
  let seen = '';
  let timer: ReturnType<typeof setInterval> | undefined;

  async function save(): Promise<void> {
    const { track } = player.read();
    if (!track?.album_id || track.offlineAccount || !appState.isActive()) return;
    // The interval serves as a token: if it was stopped or replaced during the reads below, their
    // answers belong to an earlier situation and nothing is saved.
    const since = timer;
    const [network, mode] = await Promise.all([reachability.fetch(), musicCacheSettings.read(member)]);
    const conditions = { mode, connected: network.connected === true, unmetered: network.unmetered };
    if (since === timer && allowsAutomaticCache(conditions)) await cache.cache(track);
  }

  function stop(): void {
    clearInterval(timer);
    timer = undefined;
  }

  /** The position moves all the time; only another track or state begins anew. */
  function follow(): void {
    const { track, state } = player.read();
    const now = `${track?.id} ${state}`;
    if (now === seen) return;
    seen = now;
    stop();
    // Loading ends a download under way, so that it doesn't compete with the stream.
    if (state === 'loading') cache.cancel();
    if (state === 'playing') timer = setInterval(() => void save().catch(() => undefined), SMOOTH);
  }

  // Clears the rests as well, so a track that failed on one network can be tried on the next after
  // another 15 seconds.
  function changed(): void {
    cache.cancel();
    seen = '';
    follow();
  }

  follow();
  const ends = [
    player.subscribe(follow),
    appState.subscribe(changed),
    reachability.subscribe(changed),
    musicCacheSettings.subscribe(changed),
  ];
  return () => {
    for (const end of ends) end();
    stop();
    cache.cancel();
  };
}
