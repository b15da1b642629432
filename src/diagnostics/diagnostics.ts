import { device } from '@/platform/device';
import { errorHandling } from '@/platform/errorHandling';
import { tavikDiagnostics } from '@/platform/nativeModules';
import { reportUmengError } from './analytics';
import { attempt } from './attempt';
import { withoutQueries } from './crashFilters';
import { addSentryBreadcrumb, captureSentryException } from './crashReports';

let installed = false;

export function addDiagnosticBreadcrumb(text: string): Promise<unknown> | false {
  return attempt(() => {
    addSentryBreadcrumb(text);
    return tavikDiagnostics.addBreadcrumb?.(text);
  });
}

function describeError(error: unknown, fatal: boolean): string {
  const lines = [`Fatal: ${fatal ? 'yes' : 'no'}`];
  if (!(error instanceof Error)) return [...lines, String(error)].join('\n');
  lines.push(`Name: ${error.name}`, `Message: ${error.message}`);
  if (error.stack) lines.push('Stack:', error.stack);
  return lines.join('\n');
}

/** Keeps an error in the diagnostics and the analytics. Never throws. */
export function recordJsDiagnosticError(error: unknown, fatal: boolean): void {
  attempt(() => {
    const text = withoutQueries(describeError(error, fatal));
    addDiagnosticBreadcrumb(`js-error fatal=${fatal ? 'yes' : 'no'} ${text.slice(0, 180)}`);
    attempt(() => tavikDiagnostics.recordJsError?.(text));
    reportUmengError(text);
    return undefined;
  });
}

/** Records uncaught errors from now on, before the handler that was there gets them. */
export function installDiagnosticsErrorHandler(): void {
  const handling = errorHandling();
  if (installed || !handling) return;
  installed = true;
  const earlier = handling.getGlobalHandler();
  handling.setGlobalHandler((error, fatal) => {
    recordJsDiagnosticError(error, Boolean(fatal));
    earlier?.(error, fatal);
  });
}

/** For an error that has been caught, of which nobody else would hear. Those that nobody catches reach the crash service by themselves. */
export function reportCaughtError(error: unknown, source: 'store' | 'screen' | 'load'): void {
  recordJsDiagnosticError(error, false);
  captureSentryException(error, { source });
}

/** The store's error hook. */
export function reportStoreError(error: unknown): void {
  if (__DEV__ || device.platform === 'web') console.error(error);
  reportCaughtError(error, 'store');
}
