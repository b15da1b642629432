export interface FileInfo {
  size: number;
  /** Milliseconds since the epoch; not a number where the device can't tell. */
  modified: number;
}

export interface FileDownload {
  /** The HTTP status; 200 when the whole file came. */
  status: number;
  bytesWritten: number;
}

export interface FileDownloadOptions {
  /** Stops the download, which then fails. */
  signal?: AbortSignal;
  /** `total` is 0 or less while it isn't known. */
  onProgress?: (bytesWritten: number, total: number) => void;
  /** Milliseconds between two reports. */
  interval?: number;
  /** Milliseconds without a byte before the first one and after it, before it is given up. */
  connectTimeout?: number;
  readTimeout?: number;
}

/** The app's own files, by absolute path. */
export interface Files {
  /** What lies here stays until the app is removed. */
  documents: string;
  /** The system may empty this one. */
  cache: string;
  makeFolder(path: string): Promise<void>;
  exists(path: string): Promise<boolean>;
  /** A file or a folder with all that it holds; nothing where there is none. */
  remove(path: string): Promise<void>;
  move(from: string, to: string): Promise<void>;
  copy(from: string, to: string): Promise<void>;
  /** The names in a folder; none where there is no folder. */
  list(folder: string): Promise<string[]>;
  info(path: string): Promise<FileInfo | undefined>;
  readText(path: string): Promise<string>;
  writeText(path: string, text: string): Promise<void>;
  freeBytes(): Promise<number>;
  /** The file's SHA-256 in lowercase hex. */
  sha256(path: string): Promise<string>;
  download(url: string, path: string, options?: FileDownloadOptions): Promise<FileDownload>;
  /** An address for a player or another app. In a browser it holds until the page closes. */
  addressOf(path: string): Promise<string>;
}
