/*
 * Fetches a newer bundle at most once in a run of the app and leaves a breadcrumb of how it went.
 * The coordinator keeps the promise of its first run, so calls made during or after it get the
 * same outcome. The exported start function uses the one coordinator of this module and also
 * tells, once, of a bundle that the app recovered from.
 */
import { addDiagnosticBreadcrumb } from '@/diagnostics/diagnostics';
import { bundleUpdates } from '@/platform/bundleUpdates';
import type { BundleUpdates } from '@/platform/bundleUpdates.types';

export type HotUpdateOutcome = 'disabled' | 'up-to-date' | 'failed' | 'downloaded' | 'reloaded';

interface Coordinator {
  /** Never rejects. */
  run(): Promise<HotUpdateOutcome>;
}

const breadcrumb = (text: string) => addDiagnosticBreadcrumb(`hot-updater: ${text}`);

/** Looks for a new bundle once, however often it is asked to. */
export function createHotUpdateCoordinator({
  adapter,
  enabled,
}: {
  adapter: Pick<BundleUpdates, 'check' | 'reload'>;
  enabled: boolean;
}): Coordinator {
  let running: Promise<HotUpdateOutcome> | undefined;

  async function update(): Promise<HotUpdateOutcome> {
    try {
      const found = await adapter.check();
      if (!found) return 'up-to-date';
      if (!(await found.apply())) return 'failed';
      if (!found.mustApplyNow) return 'downloaded';
      await adapter.reload();
      return 'reloaded';
    } catch (error) {
      breadcrumb(error instanceof Error ? error.message : String(error));
      return 'failed';
    }
  }

  return {
    async run() {
      if (!enabled) return 'disabled';
      // Set before anything is awaited, so calls made at the same time share one check; a failed
      // outcome is kept too and not tried again.
      running ??= update();
      return running;
    },
  };
}

const coordinator = createHotUpdateCoordinator({ adapter: bundleUpdates, enabled: true });
let recoveryTold = false;

async function tellRecovery(): Promise<void> {
  const crashed = await bundleUpdates.recoveredFrom();
  if (crashed !== undefined) breadcrumb(`recovered bundle=${crashed || 'unknown'}`);
}

/** To be called after consent, and only when no update of the app is required. */
export async function startHotUpdaterAfterConsent(): Promise<HotUpdateOutcome> {
  if (!recoveryTold) tellRecovery().catch(() => undefined);
  // Set without waiting for the telling: a failure there is swallowed and not repeated.
  recoveryTold = true;
  const outcome = await coordinator.run();
  breadcrumb(outcome);
  return outcome;
}
