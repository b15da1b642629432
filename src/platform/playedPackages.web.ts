/*
 * Plays the update module with two records for each download: its address in localStorage, which
 * survives a reload, and its progress in memory. Starting, asking for the status and verifying all
 * go through find, which begins the transfer if this page has not yet done so. Cancelling,
 * deleting and a failed verification all end in remove, which stops the transfer and drops both
 * records.
 */
import type { TavikAppUpdate } from './installedApp.types';

// A phone's download service, played in the browser: the download host is the stand-in studio, and the installer is
// a note in the browser's storage.

interface Download {
  /**
   * Set only when all bytes have come, so its presence means success.
   */
  file?: Blob;
  bytes: number;
  total: number;
  paused: boolean;
  /**
   * The HTTP status of a refusal; it is final, while a broken connection is tried again.
   */
  failed?: number;
  stop: AbortController;
}

const downloads = new Map<string, Download>();
const addressOf = (id: string) => localStorage.getItem(`playedDownload:${id}`);

async function run(download: Download, address: string): Promise<void> {
  const { signal } = download.stop;
  while (!download.file && !download.failed && !signal.aborted) {
    try {
      const reply = await fetch(`/v3${new URL(address).pathname}`, { signal, cache: 'no-store' });
      if (!reply.ok || !reply.body) {
        download.failed = reply.status;
        return;
      }
      // Each try loads from the beginning, so the count of an earlier one must not be added to.
      Object.assign(download, {
        paused: false,
        bytes: 0,
        total: Number(reply.headers.get('content-length')),
      });
      const parts: Uint8Array<ArrayBuffer>[] = [];
      const reader = reply.body.getReader();
      for (let part = await reader.read(); !part.done; part = await reader.read()) {
        parts.push(part.value);
        download.bytes += part.value.length;
      }
      download.file = new Blob(parts);
    } catch {
      // A lost connection shows as paused until the next try gets its reply. An abort lands here
      // as well, and the loop's condition then ends it.
      download.paused = true;
      await new Promise(done => setTimeout(done, 300));
    }
  }
}

/** A download goes on by itself after a restart of the app. */
function find(id: string): Download | undefined {
  const address = addressOf(id);
  if (!address) return undefined;
  let download = downloads.get(id);
  if (!download) {
    download = { bytes: 0, total: 0, paused: false, stop: new AbortController() };
    // Stored before the transfer starts, so that later calls share this one instead of starting a
    // second.
    downloads.set(id, download);
    void run(download, address);
  }
  return download;
}

async function remove(id: string): Promise<void> {
  // Dropping the map entry alone would leave the transfer running, as run holds its own reference.
  downloads.get(id)?.stop.abort();
  downloads.delete(id);
  localStorage.removeItem(`playedDownload:${id}`);
}

const refusal = (code: string) => Object.assign(new Error(code), { code });

const verify: TavikAppUpdate['verifyDownloadedApk'] = async (id, sizeBytes, sha256, buildNumber) => {
  const file = find(id)?.file;
  if (!file) throw refusal('PACKAGE_MISSING');
  const digest = new Uint8Array(await crypto.subtle.digest('SHA-256', await file.arrayBuffer()));
  const hex = [...digest].map(byte => byte.toString(16).padStart(2, '0')).join('');
  // A played package starts with a line such as "build 100". Without it the number becomes NaN,
  // which equals no build and counts as a mismatch.
  const declared = /^build (\d+)\n/.exec(await file.slice(0, 30).text())?.[1];
  const wrong =
    file.size !== sizeBytes
      ? 'PACKAGE_SIZE_MISMATCH'
      : hex !== sha256
        ? 'PACKAGE_DIGEST_MISMATCH'
        : Number(declared) !== buildNumber && 'PACKAGE_BUILD_MISMATCH';
  if (!wrong) return;
  // The file goes before the refusal is thrown, so verifying the same id again answers
  // PACKAGE_MISSING.
  await remove(id);
  throw refusal(wrong);
};

const mayInstall = () => localStorage.getItem('playedInstallPermission') === 'yes';

export const playedPackages: TavikAppUpdate = {
  async startDownload(url, releaseId) {
    const downloadId = `${releaseId}-${Date.now()}`;
    localStorage.setItem(`playedDownload:${downloadId}`, url);
    find(downloadId);
    return { downloadId };
  },
  async getDownloadStatus(id) {
    const { file, failed, paused, bytes = 0, total = 0 } = find(id) ?? {};
    // The order matters: without an address the download is missing whatever else is known, and
    // paused counts only while there is neither a file nor a refusal.
    const state = !addressOf(id)
      ? 'missing'
      : file
        ? 'successful'
        : failed
          ? 'failed'
          : paused
            ? 'paused'
            : 'running';
    return { state, reason: failed ?? 0, bytesDownloaded: bytes, totalBytes: total };
  },
  cancelDownload: remove,
  removeDownloadedApk: remove,
  verifyDownloadedApk: verify,
  canRequestPackageInstalls: async () => mayInstall(),
  openUnknownAppSourcesSettings: async () => localStorage.setItem('playedSettingsPage', 'open'),
  async requestInstall(...expected) {
    if (!mayInstall()) throw refusal('INSTALL_PERMISSION_REQUIRED');
    // Throws on any mismatch, so the installer's note, the expected build number, is written only
    // for a package that fits.
    await verify(...expected);
    localStorage.setItem('playedInstaller', String(expected[3]));
  },
};
