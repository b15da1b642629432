import type { CrashClient, LoadCrashClient } from './crashClient.types';

// At once, so that an error right after the start is caught; yet not before it is asked for.
export const loadCrashClient: LoadCrashClient = ready => {
  const client: CrashClient = require('./crashClientParts');
  ready(client);
};
