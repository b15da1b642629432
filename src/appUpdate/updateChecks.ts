/*
 * Turns a fetched or a kept manifest into what the session shows. A check fetches the manifest,
 * has it decided against the installed build, and then hides the update or presents it as required
 * or optional; a required one is also stored, so that restoreRequiredUpdate can present it without
 * a fetch. Both paths can settle the initial check, and the session counts the first call alone.
 * On Android, presenting resumes a recorded download of the same release instead of offering it
 * anew.
 */
import { addDiagnosticBreadcrumb } from '@/diagnostics/diagnostics';
import { installedApp } from '@/platform/installedApp';
import { decideAppUpdate, parseInstalledBuildNumber, shouldSuppressOptionalUpdate } from './decision';
import { type AppUpdateManifest, parseAppUpdateManifest } from './manifest';
import { buildAppUpdateManifestUrl, fetchAppUpdateManifest, manifestOptions } from './manifestSource';
import type { PackageDelivery } from './packageDelivery';
import { keptDismissal, keptDownload, keptRequiredManifest } from './records';
import { safeErrorCode, type UpdateSession } from './session';
import type { AppUpdate } from './state';

/** Finds out whether there is an update, and brings it on screen. */
export class UpdateChecks {
  /** When a manifest was last fetched; 0 before the first. */
  lastFetch = 0;
  private session: UpdateSession;
  private delivery: PackageDelivery;
  private running: Promise<void> | undefined;

  constructor(session: UpdateSession, delivery: PackageDelivery) {
    this.session = session;
    this.delivery = delivery;
  }

  /** One check at a time: who asks for another joins it. */
  runUpdateCheck(): Promise<void> {
    this.running ??= this.check().finally(() => {
      this.running = undefined;
    });
    return this.running;
  }

  private async check(): Promise<void> {
    const { config } = this.session;
    try {
      const manifest = await fetchAppUpdateManifest(config);
      this.lastFetch = Date.now();
      if (manifest) {
        addDiagnosticBreadcrumb(`app-update: manifest build=${manifest.release.buildNumber}`);
        await this.applyUpdateManifest(manifest);
      }
    } catch (error) {
      const url = buildAppUpdateManifestUrl(config, 0);
      addDiagnosticBreadcrumb(`app-update: check skipped code=${safeErrorCode(error)} url=${url}`);
    }
    // Reached after a failed fetch too, so an error counts as no required update; it does nothing
    // when the check was settled before.
    this.session.settleInitialCheck(false);
  }

  private async applyUpdateManifest(manifest: AppUpdateManifest): Promise<void> {
    const { session, delivery } = this;
    const { platform } = session.config;
    const installed = parseInstalledBuildNumber(installedApp.buildNumber);
    if (installed === null) {
      addDiagnosticBreadcrumb('app-update: installed build number invalid');
      return;
    }
    const decision = decideAppUpdate(installed, manifest);
    if (decision === 'REQUIRED') {
      await keptRequiredManifest.write(platform, manifest);
      // Settled before presenting, which may have to wait for a download start and a stored
      // record.
      session.settleInitialCheck(true);
      return this.presentUpdate({ manifest, required: true });
    }
    await keptRequiredManifest.write(platform, null);
    if (decision === 'NONE') {
      await delivery.discardPackage();
      return session.hide();
    }
    const dismissal = await keptDismissal.read(platform);
    const postponed = shouldSuppressOptionalUpdate({
      dismissedBuildNumber: dismissal?.buildNumber ?? null,
      dismissedAt: dismissal?.dismissedAt ?? null,
      latestBuildNumber: manifest.release.buildNumber,
    });
    // The download record stays, unlike in the NONE case above, so a download goes on while the
    // update is hidden.
    if (postponed) return session.hide();
    session.settleInitialCheck(false);
    return this.presentUpdate({ manifest, required: false });
  }

  /** A required update that an earlier check has found holds without a network too. */
  async restoreRequiredUpdate(): Promise<void> {
    const { session } = this;
    const installed = parseInstalledBuildNumber(installedApp.buildNumber);
    const kept = await keptRequiredManifest.read(session.config.platform);
    if (installed === null || kept === null) return;
    const manifest = this.stillRequired(kept, installed);
    // What no longer parses, or is no longer required for the installed build, is removed from
    // storage.
    if (!manifest) return keptRequiredManifest.write(session.config.platform, null);
    session.settleInitialCheck(true);
    return this.presentUpdate({ manifest, required: true });
  }

  private stillRequired(kept: unknown, installed: number): AppUpdateManifest | undefined {
    try {
      const manifest = parseAppUpdateManifest(kept, manifestOptions(this.session.config));
      return decideAppUpdate(installed, manifest) === 'REQUIRED' ? manifest : undefined;
    } catch {
      return undefined;
    }
  }

  private async presentUpdate(update: AppUpdate): Promise<void> {
    const { session, delivery } = this;
    const { releaseId, buildNumber } = update.manifest.release;
    const { state } = session;
    // Steps with a downloadId are under way; HIDDEN, AVAILABLE and FAILED have none and give
    // false.
    const busy = 'downloadId' in state && state.manifest.release;
    // What is on its way goes on: a second run would open the installer twice.
    if (busy && busy.releaseId === releaseId && busy.buildNumber === buildNumber) {
      // No step begins here, so a running poll stays current. show() lays the new update over the
      // old state: a download at 40 of 100 bytes keeps its figures while `required` may turn from
      // false to true.
      session.update = update;
      return session.show(state);
    }
    const isCurrent = session.begin();
    session.update = update;
    if (session.config.platform === 'android') {
      // The begin() above has made a start in progress stale, so it will not poll by itself;
      // waiting for it ensures that its record is found here and polled once.
      await delivery.started();
      const record = await keptDownload.read('android');
      if (!isCurrent()) return;
      if (record && record.releaseId === releaseId && record.buildNumber === buildNumber) {
        void delivery.pollPackageDownload(record.downloadId);
        return;
      }
      // The record belongs to another release or build, so its package is of no use for this
      // update.
      if (record) await delivery.discardPackage();
      if (!isCurrent()) return;
    }
    session.show({ type: 'AVAILABLE' });
  }
}
