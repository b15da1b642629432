/*
 * Imports the client asynchronously; only a failed import gives undefined, so an error thrown
 * inside `ready` doesn't call it again.
 */
import type { LoadCrashClient } from './crashClient.types';

export const loadCrashClient: LoadCrashClient = ready => {
  import('./crashClientParts').then(ready, () => ready(undefined));
};
