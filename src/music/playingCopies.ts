import type { FileIdentity } from './offlineLibrary';
import { player } from './player';

/** The member's kept files that the queue plays from. */
export const playingCopies = (account: number): FileIdentity[] =>
  player
    .read()
    .queue.flatMap(({ id, offlineAccount, offlineVersion = '' }) =>
      offlineAccount === account ? { trackId: String(id), version: offlineVersion } : [],
    );
