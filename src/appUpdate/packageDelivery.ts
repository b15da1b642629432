/*
 * Takes an Android package from a download request to the system installer, with the session as
 * the shared state that the screen shows. Starting a download keeps a record of it, polling
 * follows its id until the system reports an end, and success leads on to verification and then to
 * the installer or to a wait for permission. Starting, polling and opening the installer each
 * begin a session step, so an answer that arrives after a newer step has begun changes nothing on
 * screen.
 */
import { addDiagnosticBreadcrumb } from '@/diagnostics/diagnostics';
import { installedApp } from '@/platform/installedApp';
import type { AppUpdateManifest } from './manifest';
import { keptDownload } from './records';
import type { UpdateSession } from './session';
import type { AppUpdate } from './state';

const POLL_INTERVAL = 900;

const ignore = () => undefined;

function packageModule() {
  if (!installedApp.packages) throw new Error('native_app_update_unavailable');
  return installedApp.packages;
}

function verificationInput(downloadId: string, { delivery, release }: AppUpdateManifest) {
  if (delivery.type !== 'direct_apk') throw new Error('android_delivery_invalid');
  // The order matters: the tuple is spread as the arguments of both the verification and the
  // install request.
  return [downloadId, delivery.sizeBytes, delivery.sha256, release.buildNumber] as const;
}

/** Brings an Android package to the phone: download, verification, permission, installer. */
export class PackageDelivery {
  private session: UpdateSession;
  /**
   * Set while a download is being requested and its record written; it blocks a second start and
   * is what started() waits for.
   */
  private starting: Promise<string> | undefined;

  constructor(session: UpdateSession) {
    this.session = session;
  }

  /** Resolves once no start is under way; its download has its record then. */
  async started(): Promise<void> {
    await this.starting?.catch(ignore);
  }

  async startPackageDownload(): Promise<void> {
    const { session } = this;
    const { update } = session;
    if (!update || this.starting) return;
    if (!installedApp.packages || update.manifest.delivery.type !== 'direct_apk') {
      session.failAppUpdate('download', '当前安装包不支持应用内更新，请联系客服。');
      return;
    }
    const isCurrent = session.begin();
    // Assigned before the first await, so a second tap finds it set and returns above.
    this.starting = this.requestDownload(update);
    try {
      const downloadId = await this.starting;
      addDiagnosticBreadcrumb(`app-update: download started build=${update.manifest.release.buildNumber}`);
      // If a newer step took over meanwhile, the download still runs and its record stays, so
      // presentUpdate can pick it up.
      if (!isCurrent()) return;
      session.show({ type: 'DOWNLOADING', downloadId, bytesDownloaded: 0, totalBytes: 0, paused: false });
      void this.pollPackageDownload(downloadId);
    } catch (error) {
      if (isCurrent()) session.failAppUpdate('download', '无法开始下载，请检查网络后重试。', error);
    } finally {
      this.starting = undefined;
    }
  }

  private async requestDownload({ manifest, required }: AppUpdate): Promise<string> {
    const { releaseId, buildNumber } = manifest.release;
    // One record is kept per platform, so the earlier package goes before the new record
    // overwrites the id needed to delete it.
    await this.discardPackage();
    const { downloadId } = await packageModule().startDownload(manifest.delivery.url, releaseId);
    try {
      await keptDownload.write(this.session.config.platform, {
        downloadId,
        releaseId,
        buildNumber,
        required,
      });
    } catch (error) {
      // Without a record nothing could find this download again, so it is cancelled; the write
      // error is what the caller gets.
      packageModule().cancelDownload(downloadId).catch(ignore);
      throw error;
    }
    return downloadId;
  }

  /** Follows a download until it has ended or another step has begun. */
  async pollPackageDownload(downloadId: string): Promise<void> {
    const { session } = this;
    const isCurrent = session.begin();
    try {
      while (isCurrent()) {
        const { state, reason, bytesDownloaded, totalBytes } =
          await packageModule().getDownloadStatus(downloadId);
        if (!isCurrent()) return;
        // Verification carries on under this same step, hence the handed-over isCurrent instead of
        // a new begin().
        if (state === 'successful') return void this.verifyPackage(downloadId, isCurrent);
        if (state === 'failed' || state === 'missing') {
          await this.discardPackage().catch(ignore);
          const message =
            state === 'failed'
              ? '安装包下载失败，请检查网络和存储空间后重试。'
              : '下载任务已失效，请重新下载。';
          // The code has the shape that failAppUpdate shows: reason 7 becomes DOWNLOAD_REASON_7,
          // which matches its pattern of capitals, digits and underscores.
          if (isCurrent()) session.failAppUpdate('download', message, { code: `DOWNLOAD_REASON_${reason}` });
          return;
        }
        session.show({
          type: 'DOWNLOADING',
          downloadId,
          bytesDownloaded,
          totalBytes,
          paused: state === 'paused',
        });
        await new Promise(done => setTimeout(done, POLL_INTERVAL));
      }
    } catch (error) {
      if (isCurrent()) session.failAppUpdate('download', '无法读取下载进度，请重新尝试。', error);
    }
  }

  private async verifyPackage(downloadId: string, isCurrent: () => boolean): Promise<void> {
    const { session } = this;
    const { update } = session;
    if (!update) return;
    session.show({ type: 'VERIFYING', downloadId });
    try {
      await packageModule().verifyDownloadedApk(...verificationInput(downloadId, update.manifest));
      const allowed = await packageModule().canRequestPackageInstalls();
      if (!isCurrent()) return;
      if (allowed) void this.openPackageInstaller(downloadId);
      else session.show({ type: 'WAITING_FOR_PERMISSION', downloadId });
    } catch (error) {
      // Naming the id spares a newer download whose record has replaced this one.
      await this.discardPackage(downloadId).catch(ignore);
      const message = '安装包安全校验未通过，已删除文件，请重新下载。';
      if (isCurrent()) session.failAppUpdate('verify', message, error);
    }
  }

  async openPackageInstaller(downloadId: string): Promise<void> {
    const { session } = this;
    const { update } = session;
    if (!update) return;
    const isCurrent = session.begin();
    // The module verifies the file again first, which takes a moment.
    session.show({ type: 'VERIFYING', downloadId });
    try {
      await packageModule().requestInstall(...verificationInput(downloadId, update.manifest));
      if (!isCurrent()) return;
      session.show({ type: 'READY_TO_INSTALL', downloadId });
      addDiagnosticBreadcrumb(`app-update: installer opened build=${update.manifest.release.buildNumber}`);
    } catch (error) {
      if (!isCurrent()) return;
      // A refusal for lack of permission is no failure: the package stays and the screen waits for
      // the permission.
      const refused =
        error instanceof Error && 'code' in error && error.code === 'INSTALL_PERMISSION_REQUIRED';
      if (refused) session.show({ type: 'WAITING_FOR_PERMISSION', downloadId });
      else session.failAppUpdate('install', '无法打开系统安装界面，请重新尝试。', error);
    }
  }

  /** Deletes the package that was downloaded last, if there is one and it is the one meant. */
  async discardPackage(meant?: string): Promise<void> {
    const { platform } = this.session.config;
    const record = await keptDownload.read(platform);
    if (!record || (meant && record.downloadId !== meant)) return;
    // A failed removal is ignored and the record is cleared all the same, so a file that cannot be
    // removed does not block the next download.
    await installedApp.packages?.removeDownloadedApk(record.downloadId).catch(ignore);
    await keptDownload.write(platform, null);
  }
}
