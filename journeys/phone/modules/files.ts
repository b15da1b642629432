import { isIPhone } from '../device.ts';
import { page } from '../page.ts';
import { onPage } from '../studio.ts';
import { SharedObject } from './sharedObjects.ts';

/**
 * The phone's files, by their path. A phone answers at once what a browser's store answers later: all are read before
 * the app starts, and the store keeps them as the browser's app does.
 */
const files = new Map<string, Blob>();

const open = () => page.caches.open('files');
const SIZE = 'x-size';
const pathOf = (uri: string) => decodeURI(uri.replace(/^file:\/\//, '').replace(/\/$/, ''));
const uriOf = (path: string) => `file://${encodeURI(path)}`;

export async function readFiles(): Promise<void> {
  const store = await open();
  for (const request of await store.keys()) {
    const reply = await store.match(request);
    if (reply) files.set(decodeURI(new URL(request.url).pathname), await reply.blob());
  }
  // A journey may put a file there itself.
  const { put } = page.Cache.prototype;
  page.Cache.prototype.put = async function (request, reply) {
    const path = decodeURI(new URL(String(request), page.location.href).pathname);
    files.set(path, await reply.clone().blob());
    return put.call(this, request, reply);
  };
}

async function keep(path: string, body: Blob): Promise<void> {
  files.set(path, body);
  addresses.delete(path);
  const headers = { [SIZE]: String(body.size), 'x-modified': String(Date.now()), 'content-type': body.type };
  await (await open()).put(encodeURI(path), new page.Response(body, { headers }));
}

const isIn = (folder: string) => (path: string) => path === folder || path.startsWith(`${folder}/`);

async function remove(folder: string): Promise<void> {
  for (const path of [...files.keys()].filter(isIn(folder))) files.delete(path);
  const store = await open();
  for (const request of await store.keys()) {
    if (isIn(folder)(decodeURI(new URL(request.url).pathname))) await store.delete(request);
  }
}

const addresses = new Map<string, string>();

/** Where the page finds what the app names by a file or by the studio's address. */
export function addressFor(uri: string): string {
  const file = uri.startsWith('file:') && files.get(pathOf(uri));
  if (!file) return onPage(uri);
  const path = pathOf(uri);
  const known = addresses.get(path) ?? page.URL.createObjectURL(file);
  addresses.set(path, known);
  return known;
}

/** Keeps what another module has made, and tells where. */
export async function keepNew(name: string, body: Blob): Promise<string> {
  const path = `/cache/${name}`;
  await keep(path, body);
  return uriOf(path);
}

class Place extends SharedObject {
  uri: string;
  constructor(uri: string) {
    super();
    this.uri = uri;
  }
  get path() {
    return pathOf(this.uri);
  }
  validatePath() {}
  create() {}
  delete() {
    void remove(this.path);
  }
}

class FileSystemFile extends Place {
  get blob(): Blob {
    const found = files.get(this.path);
    if (!found) throw new Error(`no file ${this.path}`);
    return found;
  }
  get exists() {
    return files.has(this.path);
  }
  get size() {
    return files.get(this.path)?.size ?? 0;
  }
  info() {
    return { exists: this.exists, size: this.size, modificationTime: Date.now(), uri: this.uri };
  }
  text() {
    return this.blob.text();
  }
  open() {
    const { blob } = this;
    return {
      readBytes: async (length: number) => new Uint8Array(await blob.slice(0, length).arrayBuffer()),
      close() {},
    };
  }
  write(text: string) {
    return keep(this.path, new page.Blob([text]));
  }
  copy(to: Place) {
    return keep(to.path, this.blob);
  }
  async move(to: Place) {
    await this.copy(to);
    await remove(this.path);
    this.uri = to.uri;
  }
  async digest(way: string) {
    const bytes = new Uint8Array(await page.crypto.subtle.digest(way, await this.blob.arrayBuffer()));
    return Array.from(bytes, byte => byte.toString(16).padStart(2, '0')).join('');
  }
}

class FileSystemDirectory extends Place {
  get exists() {
    return [...files.keys()].some(isIn(this.path));
  }
  listAsRecords() {
    const inside = [...files.keys()].filter(isIn(this.path)).map(path => path.slice(this.path.length + 1));
    const names = new Set(inside.map(path => path.split('/')[0] ?? ''));
    return [...names].map(name => {
      const path = `${this.path}/${name}`;
      return { uri: uriOf(path), isDirectory: !files.has(path) };
    });
  }
}

class FileSystemDownloadTask extends SharedObject {
  stop = new page.AbortController();
  start(url: string, to: Place) {
    return this.fetch(url, to).catch(error =>
      // Android may never answer for one that was cancelled.
      this.stop.signal.aborted && !isIPhone ? new Promise<never>(() => undefined) : Promise.reject(error),
    );
  }
  async fetch(url: string, to: Place) {
    const reply = await page.fetch(onPage(url), { signal: this.stop.signal });
    if (!reply.ok || !reply.body) throw new Error(`Unable to download: status: ${reply.status}`);
    const totalBytes = Number(reply.headers.get('content-length'));
    const parts: Uint8Array<ArrayBuffer>[] = [];
    let bytesWritten = 0;
    const reader = reply.body.getReader();
    for (let part = await reader.read(); !part.done; part = await reader.read()) {
      parts.push(part.value);
      bytesWritten += part.value.length;
      this.emit('progress', { bytesWritten, totalBytes });
    }
    await keep(to.path, new page.Blob(parts, { type: reply.headers.get('content-type') ?? '' }));
    return to.uri;
  }
  cancel() {
    this.stop.abort();
  }
}

export const fileSystem = {
  documentDirectory: 'file:///documents/',
  cacheDirectory: 'file:///cache/',
  availableDiskSpace: 1e10,
  info(uri: string) {
    const isFile = files.has(pathOf(uri));
    const exists = isFile || [...files.keys()].some(isIn(pathOf(uri)));
    return { exists, isDirectory: exists && !isFile };
  },
  async downloadFileAsync(url: string, to: Place) {
    return new FileSystemDownloadTask().start(url, to);
  },
  FileSystemFile,
  FileSystemDirectory,
  FileSystemDownloadTask,
};
