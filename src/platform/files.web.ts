/*
 * Keeps files as replies in the browser's Cache Storage. Paths are encoded into addresses on the
 * way in and decoded again when the keys are listed. Folders are nothing but shared beginnings of
 * paths, so listing, removing and checking for one all search the keys. Object URLs handed out for
 * files are remembered beside the store and have to be revoked apart from it.
 */
import type { Files } from './files.types';
import { stallSignal } from './stall';

// A browser's own store for replies keeps the files, each under its path as an address.
const open = () => caches.open('files');
/**
 * A stored reply has no size or time of its own to ask for, so write adds both as headers and info
 * reads them back.
 */
const SIZE = 'x-size';
const MODIFIED = 'x-modified';

async function read(path: string): Promise<Response> {
  const found = await (await open()).match(encodeURI(path));
  if (!found) throw new Error(`no file ${path}`);
  return found;
}

async function write(path: string, body: Blob): Promise<void> {
  const headers = { [SIZE]: String(body.size), [MODIFIED]: String(Date.now()), 'content-type': body.type };
  await (await open()).put(encodeURI(path), new Response(body, { headers }));
}

/** The paths of all files in a folder, at any depth. */
async function within(folder: string): Promise<string[]> {
  const paths = (await (await open()).keys()).map(({ url }) => decodeURI(new URL(url).pathname));
  return paths.filter(path => path.startsWith(`${folder}/`));
}

/**
 * One object URL for each path, so that repeated calls of addressOf don't pile up blobs that the
 * page must hold.
 */
const addresses = new Map<string, string>();

function forget(path: string) {
  const address = addresses.get(path);
  if (address) URL.revokeObjectURL(address);
  addresses.delete(path);
}

async function remove(path: string): Promise<void> {
  const store = await open();
  // Covers a file and a folder alike. The slash that within adds keeps neighbours: removing
  // "/cache/a" takes "/cache/a/1.mp3" but not "/cache/ab".
  for (const one of [path, ...(await within(path))]) {
    await store.delete(encodeURI(one));
    forget(one);
  }
}

async function copy(from: string, to: string): Promise<void> {
  await write(to, await (await read(from)).blob());
  // An address given out earlier for the target still shows the old content, so the next addressOf
  // must make a new one.
  forget(to);
}

export const files: Files = {
  documents: '/documents',
  cache: '/cache',
  // A folder begins to exist with the first file below it, and ends with the last.
  makeFolder: async () => undefined,
  exists: async path =>
    Boolean(await (await open()).match(encodeURI(path))) || (await within(path)).length > 0,
  remove,
  copy,
  async move(from, to) {
    await copy(from, to);
    await remove(from);
  },
  // Deeper paths shrink to their first part, and the set drops repeats: "/cache/a/1", "/cache/a/2"
  // and "/cache/b" give "a" and "b" for "/cache".
  list: async folder => [
    ...new Set((await within(folder)).map(path => path.slice(folder.length + 1).split('/')[0] ?? '')),
  ],
  async info(path) {
    const found = await (await open()).match(encodeURI(path));
    return found && { size: Number(found.headers.get(SIZE)), modified: Number(found.headers.get(MODIFIED)) };
  },
  readText: async path => (await read(path)).text(),
  writeText: (path, text) => write(path, new Blob([text], { type: 'application/json' })),
  async freeBytes() {
    const { quota = 0, usage = 0 } = await navigator.storage.estimate();
    return quota - usage;
  },
  async sha256(path) {
    const digest = await crypto.subtle.digest('SHA-256', await (await read(path)).arrayBuffer());
    return [...new Uint8Array(digest)].map(byte => byte.toString(16).padStart(2, '0')).join('');
  },
  async download(url, path, options = {}) {
    const { onProgress, interval = 0 } = options;
    const running = stallSignal(options);
    try {
      const reply = await fetch(url, { signal: running.signal });
      // Anything but a full 200 reply stores nothing, so a file already at the path stays as it
      // was.
      if (reply.status !== 200 || !reply.body) return { status: reply.status, bytesWritten: 0 };
      // A missing header gives 0, which listeners read as an unknown total.
      const total = Number(reply.headers.get('content-length'));
      const parts: Uint8Array<ArrayBuffer>[] = [];
      let bytesWritten = 0;
      let told = 0;
      const reader = reply.body.getReader();
      for (let next = await reader.read(); !next.done; next = await reader.read()) {
        running.heard();
        parts.push(next.value);
        bytesWritten += next.value.length;
        // The first part is reported at once, since told starts at 0; later ones wait for the
        // interval.
        if (Date.now() - told < interval) continue;
        told = Date.now();
        onProgress?.(bytesWritten, total);
      }
      // Written only after the last part, so a broken download leaves no half file behind.
      await write(path, new Blob(parts, { type: reply.headers.get('content-type') ?? '' }));
      return { status: 200, bytesWritten };
    } catch (error) {
      throw new Error('下载失败，请检查网络后重试', { cause: error });
    } finally {
      running.end();
    }
  },
  async addressOf(path) {
    const known = addresses.get(path);
    if (known) return known;
    const address = URL.createObjectURL(await (await read(path)).blob());
    addresses.set(path, address);
    return address;
  },
};
