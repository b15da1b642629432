import { type ComponentType, createElement } from 'react';
import { AppPlatform, AppVersion, sentryConfig } from '@/config/config';
import { appState } from '@/platform/appState';
import { loadCrashClient } from '@/platform/crashClient';
import type { CrashClient } from '@/platform/crashClient.types';
import { filterBreadcrumb, filterReport } from './crashFilters';

type Navigation = ReturnType<CrashClient['reactNavigationIntegration']>;

let client: CrashClient | undefined;
let navigation: Navigation | undefined;
/** What the client is to be told once it has been loaded; absent while reports are off. */
let waiting: ((client: CrashClient) => void)[] | undefined;
let appLoaded = false;
let container: unknown;
let stopWaitingForApp: (() => void) | undefined;

function configure(loaded: CrashClient): void {
  navigation = loaded.reactNavigationIntegration({ enableTimeToInitialDisplay: true });
  const own = navigation;
  loaded.init({
    ...sentryConfig,
    sendDefaultPii: false,
    enableAutoSessionTracking: true,
    enableCaptureFailedRequests: false,
    attachScreenshot: false,
    attachViewHierarchy: false,
    // The native side would note each address with its query, and fields with their text.
    enableNetworkBreadcrumbs: false,
    enableAutoBreadcrumbTracking: false,
    // Requests keep exactly the headers that they are given.
    tracePropagationTargets: [],
    integrations: defaults => [...defaults.filter(({ name }) => name !== 'ExpoRouter'), own],
    // A browser says it of what was called off, as a video that gives way to the next one.
    ignoreErrors: [/^AbortError\b/],
    beforeBreadcrumb: filterBreadcrumb,
    beforeSend: filterReport,
    beforeSendTransaction: filterReport,
  });
  loaded.setTag('app.platform', AppPlatform);
  loaded.setTag('app.version', AppVersion);
}

/** Starts crash reports; without a DSN the client is not even loaded. */
export function initSentry(): void {
  if (waiting || !sentryConfig.dsn) return;
  waiting = [];
  loadCrashClient(loaded => {
    const missed = waiting ?? [];
    waiting = undefined;
    if (!loaded) return;
    try {
      configure(loaded);
    } catch {
      return;
    }
    client = loaded;
    waiting = [];
    for (const run of missed) run(loaded);
  });
}

function tell(run: (client: CrashClient) => void): void {
  if (client) run(client);
  else waiting?.push(run);
}

export const isSentryEnabled = () => client !== undefined;

/** Lets the client watch a tree. The wrapper is chosen when it is first drawn and stays, so nothing remounts. */
export function wrapAppWithSentry(App: ComponentType): ComponentType {
  let Watched: ComponentType | undefined;
  return function CrashWatch() {
    Watched ??= client?.wrap(App) ?? App;
    return createElement(Watched);
  };
}

function handOverContainer(): void {
  stopWaitingForApp?.();
  stopWaitingForApp = undefined;
  if (container) navigation?.registerNavigationContainer(container);
  container = undefined;
}

/** The client measures screens from the moment it gets the container, so it gets it in the foreground only. */
export function registerSentryNavigationContainer(reference: unknown): void {
  tell(() => {
    container = reference;
    stopWaitingForApp ??= appState.subscribe(active => active && handOverContainer());
    if (appState.isActive()) handOverContainer();
  });
}

export function markSentryAppLoaded(): void {
  tell(({ appLoaded: report }) => {
    if (!appLoaded) report();
    appLoaded = true;
  });
}

export const createRouteBreadcrumb = (route: string) => `route: ${route}`;

export const addSentryBreadcrumb = (message: string) =>
  tell(loaded => loaded.addBreadcrumb({ category: 'app', level: 'info', message }));

export const setSentryTag = (name: string, value: unknown) =>
  tell(loaded => loaded.setTag(name, String(value ?? '')));

export const setSentryContext = (name: string, record: Record<string, unknown> | null) =>
  tell(loaded => loaded.setContext(name, record));

export const captureSentryException = (error: unknown, extras?: Record<string, unknown>) =>
  tell(loaded =>
    loaded.withScope(scope => {
      if (extras) scope.setExtras(extras);
      loaded.captureException(error);
    }),
  );
