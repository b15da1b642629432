export interface DownloadStatus {
  /** Anything else while it is pending or running. */
  state: 'successful' | 'failed' | 'missing' | 'paused' | (string & {});
  reason?: string | number;
  bytesDownloaded: number;
  totalBytes: number;
}

/** The package as the studio published it; a file that differs is deleted, never installed. */
type Verified = [downloadId: string, sizeBytes: number, sha256: string, buildNumber: number];

/** The app's own module that downloads and installs its packages. Downloads outlive the app's process. */
export interface TavikAppUpdate {
  startDownload(url: string, releaseId: string): Promise<{ downloadId: string }>;
  getDownloadStatus(downloadId: string): Promise<DownloadStatus>;
  cancelDownload(downloadId: string): Promise<unknown>;
  removeDownloadedApk(downloadId: string): Promise<unknown>;
  verifyDownloadedApk(...expected: Verified): Promise<unknown>;
  canRequestPackageInstalls(): Promise<boolean>;
  openUnknownAppSourcesSettings(): Promise<unknown>;
  /** Verifies again and opens the system's installer. */
  requestInstall(...expected: Verified): Promise<unknown>;
}

/** The build on this device and how it can be replaced. */
export interface InstalledApp {
  /** Whose builds it takes; none in a browser, where a reload is the update. */
  platform: 'android' | 'ios' | undefined;
  buildNumber: string;
  packages: TavikAppUpdate | undefined;
}
