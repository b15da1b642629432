import { captureSentryException } from '@/diagnostics/crashReports';
import { addDiagnosticBreadcrumb } from '@/diagnostics/diagnostics';
import { getAppUpdateRuntimeConfig } from './manifestSource';
import { keptDismissal } from './records';
import {
  type AppUpdate,
  type AppUpdateState,
  type FailedStage,
  hiddenAppUpdateState,
  type UpdateStep,
} from './state';

export interface SessionEvents {
  onState(state: AppUpdateState): void;
  /** Once, when the first check has ended; true when a required update is on screen. */
  onInitialCheckSettled(required: boolean): void;
}

/** A short code for the diagnostics. */
export function safeErrorCode(error: unknown): string {
  if (typeof error === 'object' && error && 'code' in error) return String(error.code || 'unknown');
  return (error instanceof Error && error.message.slice(0, 80)) || 'unknown';
}

/** What one mount of the gate shows, and which of its unfinished steps still counts. */
export class UpdateSession {
  readonly config = getAppUpdateRuntimeConfig();
  state: AppUpdateState = hiddenAppUpdateState;
  /** The update on screen, or about to be. */
  update: AppUpdate | undefined;
  private events: SessionEvents;
  private step = 0;
  private settled = false;
  private ended = false;

  constructor(events: SessionEvents) {
    this.events = events;
  }

  /** Starts a step: those before it count no more. The answer tells whether this one still does. */
  begin(): () => boolean {
    this.step += 1;
    const own = this.step;
    return () => !this.ended && own === this.step;
  }

  end(): void {
    this.ended = true;
  }

  private move(state: AppUpdateState): void {
    if (this.ended) return;
    this.state = state;
    this.events.onState(state);
  }

  /** Shows how the update gets on. */
  show(step: UpdateStep): void {
    if (this.update) this.move({ ...step, ...this.update });
  }

  hide(): void {
    this.begin();
    this.update = undefined;
    this.move(hiddenAppUpdateState);
  }

  settleInitialCheck(required: boolean): void {
    if (this.settled || this.ended) return;
    this.settled = true;
    this.events.onInitialCheckSettled(required);
  }

  failAppUpdate(stage: FailedStage, message: string, error?: unknown): void {
    const { update } = this;
    if (this.ended || !update) return;
    const code = safeErrorCode(error);
    this.show({ type: 'FAILED', stage, message, ...(/^[A-Z][A-Z\d_]{0,63}$/.test(code) && { code }) });
    addDiagnosticBreadcrumb(`app-update: ${stage} failed code=${code}`);
    if (stage !== 'verify') return;
    const { releaseId, buildNumber } = update.manifest.release;
    const details = { stage, code, releaseId, buildNumber };
    captureSentryException(new Error('App update APK verification failed'), details);
  }

  /** Puts an optional update off for a day; its download goes on. */
  postpone(): void {
    const { update } = this;
    if (!update || update.required) return;
    const dismissal = { buildNumber: update.manifest.release.buildNumber, dismissedAt: Date.now() };
    keptDismissal.write(this.config.platform, dismissal).catch(() => undefined);
    this.hide();
  }
}
