/*
 * Turns the member's presses into steps of one session and its package delivery. The state is read
 * at the time of the press, and again after a wait before a download starts, so that a late answer
 * does not restart what has moved on. On iOS an update opens the store; elsewhere it downloads a
 * package, after a question where the network may cost money. A failure is given to the session
 * with its stage, which decides what a retry does.
 */
import { askFirst } from '@/components/askFirst';
import { tx } from '@/i18n/tx';
import { installedApp } from '@/platform/installedApp';
import { openUrl } from '@/platform/openUrl';
import { reachability } from '@/platform/reachability';
import { systemAlert } from '@/platform/systemAlert';
import { OFFICIAL_ANDROID_APK_URL } from './constants';
import type { PackageDelivery } from './packageDelivery';
import { keptDownload } from './records';
import type { UpdateSession } from './session';

/** What the member can do about an update; each acts in its own state only. */
export interface UpdateActions {
  onUpdate(): void;
  onDismiss(): void;
  onCancelDownload(): void;
  onOpenPermissionSettings(): void;
  onInstall(): void;
  onRetry(): void;
  onBrowserDownload(): void;
}

const megabytes = (bytes: number) => `${(bytes / 1_048_576).toFixed(1)} MB`;

export function createActions(session: UpdateSession, delivery: PackageDelivery): UpdateActions {
  const { packages } = installedApp;

  async function openStore() {
    const { delivery: store } = session.update?.manifest ?? {};
    if (store?.type !== 'app_store') {
      return session.failAppUpdate('store', '当前更新地址无效，请稍后重试。');
    }
    await openUrl(store.url).catch(error =>
      session.failAppUpdate('store', '无法打开 App Store，请稍后重试。', error),
    );
  }

  let asking = false;

  // Checks the state again, as it may have changed while the network was looked up or the question
  // stood open.
  const startIfAvailable = () => {
    if (session.state.type === 'AVAILABLE') void delivery.startPackageDownload();
  };

  /** A large download over a mobile network costs money: the member decides. */
  async function downloadOrAsk() {
    if (asking) return;
    // Set before the wait, so a second press during the lookup is dropped.
    asking = true;
    const network = await reachability.fetch().catch(() => undefined);
    asking = false;
    const { delivery: file } = session.update?.manifest ?? {};
    // The question comes on a cellular network and also when the lookup failed, as network is then
    // undefined.
    if (file?.type !== 'direct_apk' || (network && network.type !== 'cellular')) return startIfAvailable();
    askFirst(network ? '正在使用移动网络' : '无法确认网络类型', startIfAvailable, {
      text: `下载安装包约 ${megabytes(file.sizeBytes)}，是否继续？`,
      label: '继续下载',
    });
  }

  async function cancelDownload(downloadId: string) {
    // Comes first, so that the state has left DOWNLOADING before the waits below and a late status
    // answer does not bring the dialog back. A failed cancel is ignored, and the kept record is
    // cleared all the same.
    session.postpone();
    await packages?.cancelDownload(downloadId).catch(() => undefined);
    await keptDownload.write(session.config.platform, null).catch(() => undefined);
  }

  return {
    onUpdate() {
      if (session.state.type === 'AVAILABLE') {
        void (session.config.platform === 'ios' ? openStore() : downloadOrAsk());
      }
    },
    onDismiss: () => session.postpone(),
    onCancelDownload() {
      const { state } = session;
      if (state.type === 'DOWNLOADING' && !state.required) void cancelDownload(state.downloadId);
    },
    onOpenPermissionSettings() {
      if (session.state.type !== 'WAITING_FOR_PERMISSION') return;
      packages
        ?.openUnknownAppSourcesSettings()
        .catch(error =>
          session.failAppUpdate('permission', '无法打开安装授权页面，请在系统设置中手动授权。', error),
        );
    },
    onInstall() {
      const { state } = session;
      if (state.type === 'READY_TO_INSTALL') void delivery.openPackageInstaller(state.downloadId);
    },
    onRetry() {
      const { state } = session;
      if (state.type !== 'FAILED') return;
      // After these two stages the member gets the offer again and chooses anew; a failure at any
      // other stage starts the download over.
      if (state.stage === 'store' || state.stage === 'permission') session.show({ type: 'AVAILABLE' });
      else void delivery.startPackageDownload();
    },
    onBrowserDownload() {
      openUrl(OFFICIAL_ANDROID_APK_URL).catch(() =>
        systemAlert('无法打开浏览器', `${tx('请复制下载地址到浏览器打开：')}\n${OFFICIAL_ANDROID_APK_URL}`),
      );
    },
  };
}
