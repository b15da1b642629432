/*
 * Saves a playing track without being asked, through ports that look up kept copies, ask for the
 * resource and store the file. Calls for a track that is already being saved share one run, and a
 * refusal or failure makes that track rest. Cancelling aborts the shared signal, after which the
 * ended runs leave both maps alone.
 */
import type { MusicResource, OfflineGrant } from '@/services/music';
import type { MusicCacheMode } from './cacheMode';
import type { MusicOfflineEntry } from './offlineFiles';
import type { SaveWishes } from './offlineLibrary';
import type { MusicTrack } from './tracks';

interface AutomaticCacheConditions {
  mode: MusicCacheMode;
  connected: boolean;
  unmetered: boolean;
}

/**
 * Connected over a metered network, 'wifi' gives false and 'all' gives true.
 */
export const allowsAutomaticCache = ({ mode, connected, unmetered }: AutomaticCacheConditions) =>
  connected && (mode === 'all' || (mode === 'wifi' && unmetered));

interface Ports {
  available: (trackId: string) => Promise<readonly Pick<MusicOfflineEntry, 'version' | 'url'>[]>;
  resource: (trackId: string) => Promise<MusicResource>;
  save: (trackId: string, grant: OfflineGrant, wishes: SaveWishes) => Promise<unknown>;
}

/** Milliseconds that a track is left alone after a refusal or a failure. */
const REST = 60_000;

/** Saves what plays, in the very version that plays. */
export class AutomaticMusicCache {
  private readonly running = new Map<string, Promise<void>>();
  private readonly restUntil = new Map<string, number>();
  private ending = new AbortController();

  constructor(private readonly ports: Ports) {}

  /** Ends a download under way and forgets who rests. */
  cancel(): void {
    this.ending.abort();
    // An aborted signal stays aborted, so later saves need a new controller.
    this.ending = new AbortController();
    this.running.clear();
    this.restUntil.clear();
  }

  async cache(track: MusicTrack): Promise<void> {
    const id = String(track.id);
    // A track that failed at 100,000 ms is passed over until 160,000 ms; ids with anything but
    // digits are never saved.
    if (!/^\d+$/.test(id) || Date.now() < (this.restUntil.get(id) ?? 0)) return;
    const running = this.running.get(id) ?? this.save(id, track, this.ending.signal);
    this.running.set(id, running);
    await running;
  }

  private async save(id: string, track: MusicTrack, signal: AbortSignal): Promise<void> {
    const { musicVersion, url } = track;
    const rest = () => signal.aborted || this.restUntil.set(id, Date.now() + REST);
    try {
      const kept = await this.ports.available(id);
      // The address is compared only when the track has no version.
      if (kept.some(one => (musicVersion ? one.version === musicVersion : one.url === url))) return;
      const { can_offline, offline } = await this.ports.resource(id);
      if (signal.aborted) return;
      if (can_offline && offline && (!musicVersion || offline.version === musicVersion))
        await this.ports.save(id, offline, { automatic: true, signal });
      else rest();
    } catch {
      rest();
    } finally {
      // After a cancel this id may already belong to a newer run, whose entry must stay.
      if (!signal.aborted) this.running.delete(id);
    }
  }
}
