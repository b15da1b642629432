import { API_SERVER } from '@/config/config';
import { device } from '@/platform/device';
import { files } from '@/platform/files';
import { type TavikMusicExport, tavikMusicExport } from '@/platform/nativeModules';
import { openUrl } from '@/platform/openUrl';
import { shareFile } from '@/platform/sharing';
import { systemAlert } from '@/platform/systemAlert';
import type { MusicExportGrant } from '@/services/music';
import { deviceSeconds } from './clock';
import { musicService } from './musicService';
import { mt } from './shared/texts';

interface ExportOptions {
  signal?: AbortSignal;
  onStatus?: (text: string) => void;
}

/** The stand-in studio has no certificate; with a real one nothing less will do. */
const SAFE_ADDRESS = /^https:/i.test(API_SERVER) ? /^https:\/\//i : /^https?:\/\//i;

let exports = 0;

/** Phones take names of 255 bytes, and a Chinese letter has three. The end stays, for the ending in it. */
const shortened = (name: string) =>
  name.slice(/[^ -~]/.test(name) ? -80 : -180).replace(/^[\uDC00-\uDFFF]/, '');

export const exportFileName = (name: string | undefined): string =>
  shortened(
    (name || 'music.mp3')
      // biome-ignore lint/suspicious/noControlCharactersInRegex: those are what a file's name may not have
      .replace(/[\u0000-\u001f\u007f/\\:*?"<>|]/g, '_')
      .replace(/^\.+/, '_'),
  );

/** The phone's panel that saves a file where the member wants it; builds for other systems have none. */
export function getAndroidMusicExport(): TavikMusicExport | undefined {
  const { saveFile, openFile } = tavikMusicExport;
  return device.platform === 'android' && saveFile && openFile ? { saveFile, openFile } : undefined;
}

export function showSavedMusicFile({ openFile }: TavikMusicExport, uri: string): void {
  const open = () => openFile(uri).catch(() => systemAlert(mt('exportSaved'), mt('exportOpenFailed')));
  systemAlert(mt('exportSaved'), mt('exportSavedHint'), [
    { text: mt('done'), style: 'cancel' },
    { text: mt('exportOpen'), onPress: () => void open() },
  ]);
}

/** Gives the member a track's original file, to keep or to share. Nothing of it stays in the app. */
export async function downloadMusicOriginal(trackId: string, options: ExportOptions = {}): Promise<void> {
  const { signal, onStatus } = options;
  const check = () => {
    if (signal?.aborted) throw new Error(mt('exportCancelled'));
  };
  check();
  onStatus?.(mt('exportPreparing'));
  const grant = await musicService.exportOriginal(trackId);
  check();
  if (!SAFE_ADDRESS.test(grant.url) || !(grant.expires_at > deviceSeconds())) {
    throw new Error(mt('exportExpired'));
  }
  const android = getAndroidMusicExport();
  if (device.platform !== 'ios' && !android) {
    await openUrl(grant.url);
    if (!signal?.aborted) systemAlert(mt('original'), mt('exportBrowserHint'));
    return;
  }
  const folder = `${files.cache}/music-export-${Date.now()}-${++exports}`;
  const name = exportFileName(grant.filename);
  const path = `${folder}/${name}`;
  try {
    await files.makeFolder(folder);
    check();
    await fetchOriginal(grant, path, options, check);
    onStatus?.(mt(android ? 'exportAndroidSaveHint' : 'exportSaveHint'));
    if (!android) return await shareFile(await files.addressOf(path), 'audio/*');
    const uri = await android.saveFile(path, name).catch(() => {
      throw new Error(mt('exportSaveFailed'));
    });
    if (uri && !signal?.aborted) showSavedMusicFile(android, uri);
  } finally {
    await files.remove(folder).catch(() => undefined);
  }
}

async function fetchOriginal(
  { url, size = 0 }: MusicExportGrant,
  path: string,
  { signal, onStatus }: ExportOptions,
  check: () => void,
): Promise<void> {
  onStatus?.(mt('exportDownloading'));
  const { status, bytesWritten } = await files
    .download(url, path, {
      signal,
      readTimeout: 30_000,
      interval: 300,
      onProgress(bytes, length) {
        const total = length > 0 ? length : size;
        const percent = total > 0 ? ` ${Math.min(99, Math.floor((bytes * 100) / total))}%` : '';
        if (!signal?.aborted) onStatus?.(mt('exportDownloading') + percent);
      },
    })
    .finally(check);
  const written = (await files.info(path))?.size;
  const whole = status === 200 && bytesWritten > 0 && written === bytesWritten && (!size || written === size);
  if (!whole) throw new Error(mt('exportDownloadFailed'));
  check();
}
