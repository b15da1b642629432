import type { BundleUpdates } from './bundleUpdates.types';

/** A browser always loads the newest scripts. */
export const bundleUpdates: BundleUpdates = {
  recoveredFrom: async () => undefined,
  check: async () => undefined,
  reload: async () => window.location.reload(),
};
