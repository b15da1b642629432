import * as Updates from 'expo-updates';
import type { BundleUpdates } from './bundleUpdates.types';

const TIME_LIMIT = 5000;
const DAY = 86_400_000;

function withinTime<Value>(work: Promise<Value>): Promise<Value> {
  return new Promise((done, fail) => {
    const timer = setTimeout(() => fail(new Error('the bundle server did not answer in time')), TIME_LIMIT);
    work.then(done, fail).finally(() => clearTimeout(timer));
  });
}

// The server's address and the certificate that bundles must be signed for are fixed in the build (app.config.js).
// The system side checks the signature and refuses what differs.
export const bundleUpdates: BundleUpdates = {
  async recoveredFrom() {
    if (!Updates.isEmergencyLaunch) return undefined;
    const entries = await Updates.readLogEntriesAsync(DAY).catch(() => []);
    return entries.findLast(entry => entry.updateId)?.updateId ?? '';
  },
  async check() {
    if (!Updates.isEnabled) return undefined;
    const found = await withinTime(Updates.checkForUpdateAsync());
    if (!found.isAvailable && !found.isRollBackToEmbedded) return undefined;
    const metadata = found.manifest && 'metadata' in found.manifest ? found.manifest.metadata : {};
    return {
      mustApplyNow: 'mustApplyNow' in metadata && metadata.mustApplyNow === 'true',
      async apply() {
        const fetched = await Updates.fetchUpdateAsync();
        return fetched.isNew || fetched.isRollBackToEmbedded;
      },
    };
  },
  reload: () => Updates.reloadAsync(),
};
