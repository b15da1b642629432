import { type AppUpdateManifest, isPositiveSafeInteger } from './manifest';

const DAY = 86_400_000;

/** The device gives the installed build as text; null when it is no build number. */
export function parseInstalledBuildNumber(value: unknown): number | null {
  const build = Number(value);
  return isPositiveSafeInteger(build) ? build : null;
}

export type AppUpdateDecision = 'NONE' | 'OPTIONAL' | 'REQUIRED';

export function decideAppUpdate(installedBuild: number, manifest: AppUpdateManifest): AppUpdateDecision {
  if (installedBuild >= manifest.release.buildNumber) return 'NONE';
  return installedBuild < manifest.policy.minSupportedBuildNumber ? 'REQUIRED' : 'OPTIONAL';
}

/** Whether the member postponed this very build within the last day. */
export function shouldSuppressOptionalUpdate({
  dismissedBuildNumber,
  dismissedAt,
  latestBuildNumber,
  now = Date.now(),
  suppressionMs = DAY,
}: {
  dismissedBuildNumber: number | null;
  dismissedAt: number | null;
  latestBuildNumber: number;
  now?: number;
  suppressionMs?: number;
}): boolean {
  if (dismissedBuildNumber !== latestBuildNumber || dismissedAt === null) return false;
  return dismissedAt <= now && now - dismissedAt < suppressionMs;
}
