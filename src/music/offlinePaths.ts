/*
 * Derives a kept file's name from its track, version, address and revision, and recognises such
 * names again. A record's path is accepted only if it equals a name rebuilt from the record's own
 * fields, so a path that leads elsewhere is neither written nor removed.
 */
import { musicFolder } from '@/utils/memberStorage';
import type { OfflineDownload } from './offlineFiles';

const EXTENSION = /\.(mp3|m4a|mp4|aac|wav|wave|aif|aiff|caf|flac|ogg|opus|webm)$/;
const VERSION = /^[0-9a-f]{64}$/;

export const isTrackId = (id: unknown): id is string => typeof id === 'string' && /^\d+$/.test(id);
export const isVersion = (version: unknown): version is string =>
  typeof version === 'string' && VERSION.test(version);

export function musicFilePath(
  folder: string,
  trackId: string,
  version: string,
  url: string,
  revision?: string,
): string {
  if (!isTrackId(trackId) || !isVersion(version)) throw new Error('Invalid music file identity');
  if (revision !== undefined && !/^\d+-\d+$/.test(revision)) throw new Error('Invalid music cache revision');
  // Query and fragment are cut off first: "a/Song.MP3?k=1" gives "mp3". An ending that isn't
  // listed becomes "audio".
  const address = url.split(/[?#]/)[0] ?? '';
  const ending = EXTENSION.exec(address.toLowerCase())?.[1] ?? 'audio';
  return `${folder}/${trackId}-${version}${revision ? `-${revision}` : ''}.${ending}`;
}

/** The names of one member's kept files, below the app's documents. */
export function offlinePaths(account: number, documents: string) {
  const below = musicFolder(account);
  const folder = `${documents}/${below}`;
  const properPath = (entry: OfflineDownload) =>
    musicFilePath(folder, entry.trackId, entry.version, entry.url, entry.cacheRevision);
  const formerPath = (entry: OfflineDownload) => `${folder}/${entry.trackId}-${entry.version}.audio`;

  function isOurs(entry: OfflineDownload): boolean {
    try {
      return entry.path === properPath(entry) || entry.path === formerPath(entry);
    } catch {
      // `properPath` throws on a malformed id, version or revision; such an entry simply isn't
      // ours.
      return false;
    }
  }
  return {
    folder,
    properPath,
    isOurs,
    demandOurs(entry: OfflineDownload) {
      if (!isOurs(entry)) throw new Error('Invalid music file path');
    },
    /** An update of the app may move its folders: where a file then is, if it has stood here. */
    movedPath(path: string): string | undefined {
      // Only the part above the member's folder may differ: "/old/<below>/7.mp3" becomes
      // "<documents>/<below>/7.mp3". Another member's folder gives undefined, as does a path that
      // is already right.
      const name = path.slice(path.lastIndexOf('/') + 1);
      const here = `${folder}/${name}`;
      return path !== here && path.endsWith(`/${below}/${name}`) ? here : undefined;
    },
  };
}
