import type { Files } from '@/platform/files.types';
import type { OfflineGrant } from '@/services/music';
import { isVersion, musicFilePath, offlinePaths } from './offlinePaths';
import type { MusicTrack } from './tracks';

/** What the lists show of a kept track without asking the studio. */
export type OfflineTrackRecord = Pick<
  MusicTrack,
  'title' | 'artist' | 'album_id' | 'album_title' | 'artwork' | 'duration'
>;

/** What was fetched: the grant, and the file that it led to. */
export interface OfflineDownload extends OfflineGrant {
  trackId: string;
  path: string;
  sha256: string;
  /** Only of a file that was fetched anew over an intact one: the time in milliseconds, "-" and a count. */
  cacheRevision?: string;
}

/** A kept track, as the record beside its file says it. */
export interface MusicOfflineEntry extends OfflineDownload {
  track?: OfflineTrackRecord;
  /** Kept by the automatic cache, which may let it go. */
  automatic?: boolean;
  /** Seconds since the epoch. */
  savedAt?: number;
}

export interface DownloadWishes {
  signal?: AbortSignal;
  /** Fetches it again, beside the file that is there. */
  force?: boolean;
  onProgress?: (percent: number) => void;
}

export interface OfflineFilePort {
  /** All that is kept, expired and damaged files too; or what is kept of one track. */
  entries(trackId?: string): Promise<MusicOfflineEntry[]>;
  write(entry: MusicOfflineEntry): Promise<void>;
  remove(entry: OfflineDownload): Promise<void>;
  verify(entry: MusicOfflineEntry): Promise<boolean>;
  download(trackId: string, grant: OfflineGrant, wishes?: DownloadWishes): Promise<OfflineDownload>;
}

/** Bytes that stay free beside a new file. */
const SPARE = 10 * 1024 * 1024;

const isRecordName = (name: string) => name.endsWith('.json');

let revisions = 0;

/** Brings a file into the folder, whole or not at all. */
async function fetchFile(
  files: Files,
  folder: string,
  track: OfflineGrant & { trackId: string },
  { signal, force = false, onProgress }: DownloadWishes = {},
): Promise<OfflineDownload> {
  const { trackId, version, url, size } = track;
  if (signal?.aborted) throw new Error('Download cancelled');
  await files.makeFolder(folder);
  if ((await files.freeBytes()) < size + SPARE) throw new Error('设备存储空间不足');
  const cacheRevision = force ? `${Date.now()}-${++revisions}` : undefined;
  const path = musicFilePath(folder, trackId, version, url, cacheRevision);
  const part = `${path}.part`;
  try {
    onProgress?.(0);
    const { status, bytesWritten } = await files.download(url, part, {
      signal,
      interval: 250,
      onProgress(bytes) {
        if (!signal?.aborted) onProgress?.(Math.min(99, Math.floor((bytes / size) * 100)));
      },
    });
    const written = (await files.info(part))?.size;
    if (status !== 200 || bytesWritten !== size || written !== size) {
      throw new Error('音乐文件不完整，请重试');
    }
    onProgress?.(99);
    const sha256 = await files.sha256(part);
    await files.remove(path);
    await files.move(part, path);
    return { ...track, path, sha256, ...(cacheRevision && { cacheRevision }) };
  } finally {
    await files.remove(part).catch(() => undefined);
  }
}

/** One member's kept music: an audio file a track, and beside each a record of what it is. */
export function offlineFiles(account: number, files: Files): OfflineFilePort {
  const { folder, properPath, isOurs, demandOurs, movedPath } = offlinePaths(account, files.documents);
  const intact = new Map<string, { size: number; modified: number; sha256: string }>();
  /** All records by the path of their file, read once: nobody else writes here. */
  let records: Promise<Map<string, MusicOfflineEntry>> | undefined;

  async function writeRecord(entry: MusicOfflineEntry) {
    demandOurs(entry);
    const record = `${entry.path}.json`;
    await files.writeText(`${record}.tmp`, JSON.stringify(entry));
    await files.move(`${record}.tmp`, record);
  }

  async function removeFile(entry: OfflineDownload) {
    demandOurs(entry);
    intact.delete(entry.path);
    await files.remove(entry.path);
    await files.remove(`${entry.path}.json`);
  }

  async function verify(entry: MusicOfflineEntry) {
    try {
      if (!isOurs(entry) || !isVersion(entry.sha256)) return false;
      const info = await files.info(entry.path);
      if (!info || info.size !== entry.size) return false;
      const { size, modified } = info;
      const known = intact.get(entry.path);
      if (known?.size === size && known.modified === modified && known.sha256 === entry.sha256) return true;
      if ((await files.sha256(entry.path)) !== entry.sha256) return false;
      intact.set(entry.path, { size, modified, sha256: entry.sha256 });
      return true;
    } catch {
      return false;
    }
  }

  /** Earlier builds named every file ".audio", which not every player takes. */
  async function rename(entry: MusicOfflineEntry): Promise<MusicOfflineEntry> {
    if (!(await verify(entry))) return entry;
    const path = properPath(entry);
    const copy = `${path}.migrate`;
    try {
      await files.copy(entry.path, copy);
      await files.remove(path);
      await files.move(copy, path);
      const renamed = { ...entry, path };
      await writeRecord(renamed);
      await removeFile(entry);
      return renamed;
    } finally {
      await files.remove(copy).catch(() => undefined);
    }
  }

  async function readRecord(name: string): Promise<MusicOfflineEntry | undefined> {
    try {
      const entry = JSON.parse(await files.readText(`${folder}/${name}`)) as MusicOfflineEntry;
      const moved = movedPath(String(entry.path));
      entry.path = moved ?? entry.path;
      if (!isOurs(entry) || (moved && !(await files.exists(moved)))) return undefined;
      return entry.path === properPath(entry) ? entry : await rename(entry);
    } catch {
      return undefined;
    }
  }

  /** An app that was ended while it saved leaves files without a record, which nobody could play or clear. */
  async function removeUnfinished(names: readonly string[]) {
    const recorded = new Set(names);
    const left = names.filter(name => !isRecordName(name) && !recorded.has(`${name}.json`));
    await Promise.allSettled(left.map(name => files.remove(`${folder}/${name}`)));
  }

  async function readRecords() {
    const names = await files.list(folder);
    const found = await Promise.all(names.filter(isRecordName).map(readRecord));
    await removeUnfinished(names);
    return new Map(found.flatMap(entry => (entry ? [[entry.path, entry] as const] : [])));
  }

  async function entries(trackId?: string) {
    records ??= readRecords().catch(error => {
      records = undefined;
      throw error;
    });
    const all = [...(await records).values()];
    return trackId ? all.filter(entry => entry.trackId === trackId) : all;
  }

  async function write(entry: MusicOfflineEntry) {
    await writeRecord(entry);
    (await records)?.set(entry.path, entry);
  }

  async function remove(entry: OfflineDownload) {
    await removeFile(entry);
    (await records)?.delete(entry.path);
  }

  async function download(trackId: string, grant: OfflineGrant, wishes?: DownloadWishes) {
    const fetched = await fetchFile(files, folder, { ...grant, trackId }, wishes);
    intact.delete(fetched.path);
    return fetched;
  }

  return { entries, write, remove, verify, download };
}
