/*
 * Implements `Files` over one map from full path to text and change time, so that tests need no
 * disk or network. Folders exist only as prefixes of the stored paths. A test steers downloads
 * through `served` and looks at `stored` for the outcome.
 */
import type { Files } from '@/platform/files.types';

/** Stands for a SHA-256, for short texts. */
export const digest = (text: string) =>
  [...text]
    .map(letter => letter.charCodeAt(0).toString(16))
    .join('')
    .padEnd(64, '0');

/** A phone's files in memory. Every download gives what `served` says at that moment. */
export function memoryFiles() {
  const stored = new Map<string, { text: string; modified: number }>();
  const served = { text: 'music', status: 200, free: 1e12, downloads: 0, during: async () => {} };
  let clock = 0;
  const read = (path: string) => {
    const found = stored.get(path);
    if (!found) throw new Error(`no file ${path}`);
    return found.text;
  };
  const write = (path: string, text: string) => {
    // A counter instead of the time: a later write always has the greater `modified`, even within
    // one millisecond.
    stored.set(path, { text, modified: ++clock });
  };
  // The added slash keeps "/cache/ab" out of the folder "/cache/a"; files in nested folders are
  // included.
  const within = (folder: string) => [...stored.keys()].filter(path => path.startsWith(`${folder}/`));

  const files: Files = {
    documents: '/documents',
    cache: '/cache',
    makeFolder: async () => undefined,
    exists: async path => stored.has(path),
    async remove(path) {
      for (const one of [path, ...within(path)]) stored.delete(one);
    },
    async move(from, to) {
      write(to, read(from));
      stored.delete(from);
    },
    copy: async (from, to) => write(to, read(from)),
    list: async folder => within(folder).map(path => path.slice(folder.length + 1)),
    async info(path) {
      const found = stored.get(path);
      return found && { size: found.text.length, modified: found.modified };
    },
    readText: async path => read(path),
    writeText: async (path, text) => write(path, text),
    freeBytes: async () => served.free,
    sha256: async path => digest(read(path)),
    async download(_url, path, { onProgress } = {}) {
      served.downloads += 1;
      onProgress?.(Math.floor(served.text.length / 2), served.text.length);
      // Runs after half is reported, 2 of 5 for "music", and before the file exists, so a test can
      // act in mid-download.
      await served.during();
      // The text is stored whatever `status` says; the caller has to check the status itself.
      write(path, served.text);
      return { status: served.status, bytesWritten: served.text.length };
    },
    addressOf: async path => `file://${path}`,
  };
  return { files, stored, served, write };
}
