import type { LoadCrashClient } from './crashClient.types';

export const loadCrashClient: LoadCrashClient = ready => {
  import('@sentry/react-native').then(ready, () => ready(undefined));
};
