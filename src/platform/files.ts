/*
 * Works on the phone's files by plain absolute path. Calls that take a path turn it into a file
 * URI for Expo's file objects, while the two root folders are turned the other way once, when the
 * module loads. A download joins three things: the task, a stall signal that can abort it, and
 * progress reports thinned out by an interval.
 */
import { Directory, File, Paths } from 'expo-file-system';
import { appState } from './appState';
import type { Files } from './files.types';
import { stallSignal } from './stall';

const pathOf = (uri: string) => decodeURI(uri.replace(/^file:\/\//, '').replace(/\/$/, ''));
const uriOf = (path: string) => `file://${encodeURI(path).replace(/#/g, '%23').replace(/\?/g, '%3F')}`;
const file = (path: string) => new File(uriOf(path));
const folder = (path: string) => new Directory(uriOf(path));

/** The phone's module names the status of a refused download in its message alone. */
const refusedStatus = (error: unknown) =>
  Number(/(?:status|HTTP):? (\d{3})/.exec(error instanceof Error ? error.message : '')?.[1] ?? 0);

export const files: Files = {
  documents: pathOf(Paths.document.uri),
  cache: pathOf(Paths.cache.uri),
  async makeFolder(path) {
    folder(path).create({ intermediates: true, idempotent: true });
  },
  exists: async path => Paths.info(uriOf(path)).exists,
  async remove(path) {
    // Whether it is a file or a folder decides which of Expo's classes deletes it.
    const { exists, isDirectory } = Paths.info(uriOf(path));
    if (exists) (isDirectory ? folder(path) : file(path)).delete();
  },
  move: (from, to) => file(from).move(file(to), { overwrite: true }),
  copy: (from, to) => file(from).copy(file(to), { overwrite: true }),
  async list(path) {
    const place = folder(path);
    return place.exists ? place.list().map(one => one.name) : [];
  },
  async info(path) {
    const { exists, size = 0, modificationTime = Number.NaN } = file(path).info();
    return exists ? { size, modified: modificationTime } : undefined;
  },
  readText: path => file(path).text(),
  writeText: (path, text) => file(path).write(text),
  freeBytes: async () => Paths.availableDiskSpace,
  sha256: async path => (await file(path).digest('SHA-256')).toLowerCase(),
  async download(url, path, options = {}) {
    const { onProgress, interval = 0 } = options;
    const running = stallSignal(options);
    const target = file(path);
    let told = 0;
    try {
      const task = File.createDownloadTask(url, target, {
        signal: running.signal,
        // An iPhone goes on with it while the app sleeps, but puts off what a hidden app that plays music begins.
        sessionType: appState.isActive() ? 'background' : 'foreground',
        onProgress({ bytesWritten, totalBytes }) {
          // Comes before the interval check, so that reports which are not passed on still count
          // as a sign of life.
          running.heard();
          if (Date.now() - told < interval) return;
          told = Date.now();
          onProgress?.(bytesWritten, totalBytes);
        },
      });
      // Android never answers for a download that is cancelled while its bytes flow.
      const cancelled = new Promise<never>((_, fail) => running.signal.addEventListener('abort', fail));
      // An empty result counts as broken off. The catch below takes this error too and makes it
      // the cause of the general one.
      if (!(await Promise.race([task.downloadAsync(), cancelled]))) throw new Error('下载已中断，请重试');
      return { status: 200, bytesWritten: target.info().size ?? 0 };
    } catch (error) {
      // A refusal is an answer, not a failure: a message with "status: 404" resolves to status 404
      // and no bytes. Without a status this is 0, and the call rejects.
      const status = refusedStatus(error);
      if (status) return { status, bytesWritten: 0 };
      throw new Error('下载失败，请检查网络后重试', { cause: error });
    } finally {
      running.end();
    }
  },
  addressOf: async path => uriOf(path),
};
