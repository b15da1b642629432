/*
 * Decides which kept tracks a member may play offline, and fetches new ones without letting the
 * total pass a byte quota. A save checks the grant, then either renews the record of an intact
 * file or makes room, downloads and writes a record. Saves of one track and version share a
 * promise in `pending`; the saves and clearings themselves run singly through `work`. `pin`,
 * `revoke` and `available` go straight to the file port and don't wait for that queue. The set
 * given to `protect` holds files back from eviction, replacement and clearing.
 */
import type { OfflineGrant } from '@/services/music';
import { inTurn } from '@/utils/inTurn';
import { Listeners } from '@/utils/listeners';
import { deviceSeconds } from './clock';
import type { DownloadWishes, MusicOfflineEntry, OfflineFilePort, OfflineTrackRecord } from './offlineFiles';
import { isTrackId, isVersion, musicFilePath } from './offlinePaths';
import { Transfers } from './transfers';

/** Bytes that one member's files may take. */
export const OFFLINE_QUOTA = 1024 ** 3;

export interface SaveWishes extends DownloadWishes {
  track?: OfflineTrackRecord;
  /** For the automatic cache: the file may be let go when room is needed. */
  automatic?: boolean;
}

/** Names a version of a track's file. */
export type FileIdentity = Pick<MusicOfflineEntry, 'trackId' | 'version'>;

/**
 * Leaves out `cacheRevision`, so a copy fetched anew and the one before it share a key and are
 * protected together.
 */
const identify = ({ trackId, version }: FileIdentity) => `${trackId}:${version}`;

interface PendingSave {
  done: Promise<MusicOfflineEntry>;
  signal?: AbortSignal;
}

/**
 * A record without `savedAt` counts as the oldest, so it is evicted first and loses to a dated
 * copy.
 */
const age = (entry: MusicOfflineEntry) => entry.savedAt ?? 0;
const sizeOf = (entries: readonly MusicOfflineEntry[]) => entries.reduce((sum, { size }) => sum + size, 0);

/**
 * Compares `savedAt` first and the revision only on a tie: with equal times, "1700-2" comes before
 * "1700-1", because the count decides.
 */
function newestFirst(one: MusicOfflineEntry, other: MusicOfflineEntry): number {
  // An entry without a revision reads as time -1 and count 0, which puts it behind a copy that was
  // fetched anew in the same second.
  const revision = ({ cacheRevision = '-1-0' }: MusicOfflineEntry) =>
    (/^(-?\d+)-(\d+)$/.exec(cacheRevision) ?? []).slice(1).map(Number);
  const [[time = 0, count = 0], [otherTime = 0, otherCount = 0]] = [revision(one), revision(other)];
  return age(other) - age(one) || otherTime - time || otherCount - count;
}

/**
 * The size must be a positive whole number because the quota sums and the download's percentage
 * are worked out from it.
 */
function checkGrant(trackId: string, { version, size, expires_at, url }: OfflineGrant, now: number) {
  const valid =
    isTrackId(trackId) &&
    isVersion(version) &&
    Number.isSafeInteger(size) &&
    size > 0 &&
    Number.isFinite(expires_at) &&
    expires_at > now &&
    /^https?:\/\//i.test(url);
  if (!valid) throw new Error('Invalid offline grant');
}

/** One member's kept music: what can be played from the phone, and what is being saved. */
export class OfflineLibrary {
  readonly files: OfflineFilePort;
  readonly transfers = new Transfers();
  private readonly now: () => number;
  /**
   * A key stays here from the call of `save` until that save settles, waiting time included;
   * `clear` refuses to start while one is left.
   */
  private readonly pending = new Map<string, PendingSave>();
  /** Saves and clearings, one after another. */
  private readonly work = inTurn(1);
  private readonly listeners = new Listeners<[entry?: MusicOfflineEntry]>();
  private playing: ReadonlySet<string> = new Set();

  constructor(files: OfflineFilePort, now = deviceSeconds) {
    this.files = files;
    this.now = now;
  }

  /** Tells the entry that was saved, or nothing when files have gone. */
  readonly subscribe = this.listeners.subscribe;

  changed(entry?: MusicOfflineEntry): void {
    this.listeners.tell(entry);
  }

  /** The files that the player's queue uses stay, whatever room is needed. */
  protect(files: readonly FileIdentity[]): void {
    // Replaces the whole set: a file missing from the new list loses its protection at once.
    this.playing = new Set(files.map(identify));
  }

  /**
   * An arrow function, so that `clear` can hand it to `some` without losing `this`.
   */
  private isProtected = (entry: MusicOfflineEntry) => this.playing.has(identify(entry));

  /** What can be played from the phone now: one file a track, the newest first. */
  async available(trackId?: string): Promise<MusicOfflineEntry[]> {
    const usable: MusicOfflineEntry[] = [];
    for (const entry of await this.files.entries(trackId)) {
      if (trackId && entry.trackId !== trackId) continue;
      // The expiry is tested first because `verify` may have to hash the whole file.
      if (entry.expires_at > this.now() && (await this.files.verify(entry))) usable.push(entry);
    }
    const seen = new Set<string>();
    // Sorting must come before filtering, since the first entry of each track is the one that
    // stays. `seen.add` returns the set, which is truthy, so it lets that entry through.
    return usable.sort(newestFirst).filter(entry => !seen.has(entry.trackId) && seen.add(entry.trackId));
  }

  save(trackId: string, grant: OfflineGrant, wishes: SaveWishes = {}): Promise<MusicOfflineEntry> {
    const key = identify({ trackId, version: grant.version });
    const running = this.pending.get(key);
    if (running) return this.join(running, trackId, grant, wishes);
    const run = async () => {
      try {
        const entry = await this.work(() => this.saveFile(trackId, grant, wishes));
        this.transfers.set(trackId);
        // The download reports 99 at most; 100 comes only once the record is written too. A file
        // that is reused goes straight to 100.
        wishes.onProgress?.(100);
        return entry;
      } catch (error) {
        const cancelled = wishes.signal?.aborted;
        // Marks a failure only where a transfer is already noted, so a full quota met before the
        // first progress adds no mark. A cancelled save clears the note instead.
        if (this.transfers.read()[trackId])
          this.transfers.set(trackId, cancelled ? undefined : { failed: true });
        throw error;
      } finally {
        this.pending.delete(key);
      }
    };
    const done = run();
    // `run` pauses at its `await` before this line is reached, so its `finally` removes the key
    // after it was set, not before.
    this.pending.set(key, { done, signal: wishes.signal });
    return done;
  }

  private async join(
    running: PendingSave,
    trackId: string,
    grant: OfflineGrant,
    wishes: SaveWishes,
  ): Promise<MusicOfflineEntry> {
    // The automatic cache takes the result as it is; a member's own wish goes on to pin it, even
    // if the cache began the save.
    if (wishes.automatic) return running.done;
    try {
      return await this.pin(await running.done, wishes.track);
    } catch (error) {
      // Who was first has lost interest; the member still wants the file.
      if (!running.signal?.aborted || wishes.signal?.aborted) throw error;
      // The failed save removed its key before its promise rejected, so this call doesn't join the
      // same failure again.
      return this.save(trackId, grant, wishes);
    }
  }

  /** From now on the file stays until the member clears it. */
  async pin(entry: MusicOfflineEntry, track = entry.track): Promise<MusicOfflineEntry> {
    return this.put({ ...entry, automatic: false, track });
  }

  /**
   * Writes before telling, so that a listener that reads the entries finds the new state.
   */
  private async put(entry: MusicOfflineEntry): Promise<MusicOfflineEntry> {
    await this.files.write(entry);
    this.changed(entry);
    return entry;
  }

  /**
   * Must run inside `work`: the list read here is the basis for the quota and for removing former
   * copies, and another save or clearing in between would upset both.
   */
  private async saveFile(
    trackId: string,
    grant: OfflineGrant,
    wishes: SaveWishes,
  ): Promise<MusicOfflineEntry> {
    const { signal, force, track, automatic = false, onProgress } = wishes;
    // The save may have waited its turn for long, so the signal and the grant's expiry are judged
    // now, not when `save` was called.
    if (signal?.aborted) throw new Error('Download cancelled');
    checkGrant(trackId, grant, this.now());
    const all = await this.files.entries();
    const mine = all.filter(entry => entry.trackId === trackId);

    const [same] = mine.filter(entry => entry.version === grant.version).sort(newestFirst);
    // Under an address with another ending the file has another name.
    const named = same && musicFilePath('', trackId, same.version, grant.url, same.cacheRevision);
    // `named` begins with "/" because the folder is empty, so the whole file name has to match. A
    // kept ".m4a" is therefore not reused for an address ending in ".mp3".
    if (same && named && same.path.endsWith(named) && !force && (await this.files.verify(same))) {
      // Only the record changes, not the audio. The file stays automatic only if it was so and
      // this wish is too: an automatic save can't make a member's own file evictable.
      return this.put({
        ...same,
        expires_at: grant.expires_at,
        url: grant.url,
        track: track ?? same.track,
        automatic: Boolean(same.automatic && automatic),
        savedAt: this.now(),
      });
    }

    await this.makeRoom(trackId, grant.size, all);
    const fetched = await this.files.download(trackId, grant, {
      signal,
      force,
      onProgress: percent => {
        this.transfers.set(trackId, { percent });
        onProgress?.(percent);
      },
    });
    const entry: MusicOfflineEntry = { ...fetched, track, automatic, savedAt: this.now() };
    try {
      // The download takes time, so the grant may have run out or the wish been withdrawn
      // meanwhile. The file has no record yet; the catch removes it rather than leave it unlisted.
      if (entry.expires_at <= this.now() || signal?.aborted) throw new Error('离线授权已过期或下载已取消');
      await this.files.write(entry);
    } catch (error) {
      await this.files.remove(entry);
      throw error;
    }
    // Former copies go only after the new record is written, so a failure before that leaves them
    // in place. One with the same path has just been overwritten and must not be removed.
    for (const former of mine) {
      if (former.path !== entry.path && !this.isProtected(former)) await this.files.remove(former);
    }
    this.changed(entry);
    return entry;
  }

  /** Lets go of what the automatic cache kept, the oldest first, but of nothing when that wouldn't do. */
  private async makeRoom(trackId: string, size: number, all: readonly MusicOfflineEntry[]): Promise<void> {
    // The track's own unprotected copies don't count, since the new file replaces them.
    const staying = all.filter(entry => entry.trackId !== trackId || this.isProtected(entry));
    const evictable = staying
      .filter(entry => entry.trackId !== trackId && entry.automatic && !this.isProtected(entry))
      .sort((one, other) => age(one) - age(other));
    let needed = sizeOf(staying) + size;
    // Checked before anything is removed. With 1000 MiB staying, 100 of it evictable as two files
    // of 50, a new file of 60 needs 1060; 960 would fit in 1024, so the save goes on. Removing the
    // older file gives 1010, and the other stays.
    if (size > OFFLINE_QUOTA || needed - sizeOf(evictable) > OFFLINE_QUOTA) {
      throw new Error('离线空间已满，请先清理文件');
    }
    for (const entry of evictable) {
      if (needed <= OFFLINE_QUOTA) return;
      await this.files.remove(entry);
      needed -= entry.size;
    }
  }

  /**
   * Without a list everything goes; an empty list removes nothing.
   */
  async clear(trackIds?: readonly string[]): Promise<void> {
    if (this.pending.size > 0) throw new Error('请等待离线保存完成');
    await this.work(async () => {
      const wanted = (await this.files.entries()).filter(
        entry => !trackIds || trackIds.includes(entry.trackId),
      );
      // One protected file stops the whole clearing before the first removal.
      if (wanted.some(this.isProtected)) {
        throw new Error('播放队列正在使用这些离线文件，请切换后再清理');
      }
      try {
        for (const entry of wanted) await this.files.remove(entry);
      } finally {
        // Told even when a removal fails, because files before it may already be gone.
        this.changed();
      }
    });
  }

  /** The studio has withdrawn its leave: the files are no longer played. */
  async revoke(trackId: string): Promise<void> {
    const entries = await this.files.entries(trackId);
    const held = entries.filter(entry => entry.trackId === trackId && entry.expires_at > 0);
    // An expiry of 0 hides the entry from `available` but keeps the file, so a later grant for the
    // same version can reuse it without a download. Entries already at 0 are skipped, and a
    // repeated call tells nobody.
    for (const entry of held) await this.files.write({ ...entry, expires_at: 0 });
    if (held.length > 0) this.changed();
  }
}
