/*
 * Types what the gate can show: hidden, or an update joined with the step it has reached. The
 * steps from DOWNLOADING to READY_TO_INSTALL carry a downloadId, which presentUpdate takes as a
 * sign of work under way.
 */
import type { AppUpdateManifest } from './manifest';

export interface AppUpdate {
  manifest: AppUpdateManifest;
  required: boolean;
}

export type FailedStage = 'download' | 'verify' | 'install' | 'store' | 'permission';

export type UpdateStep =
  | { type: 'AVAILABLE' }
  | { type: 'DOWNLOADING'; downloadId: string; bytesDownloaded: number; totalBytes: number; paused: boolean }
  | { type: 'VERIFYING' | 'WAITING_FOR_PERMISSION' | 'READY_TO_INSTALL'; downloadId: string }
  | { type: 'FAILED'; stage: FailedStage; message: string; code?: string };

export type VisibleUpdate = AppUpdate & UpdateStep;
export type AppUpdateState = { type: 'HIDDEN' } | VisibleUpdate;

export const hiddenAppUpdateState: AppUpdateState = { type: 'HIDDEN' };
