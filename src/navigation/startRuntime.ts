import { initUmeng } from '@/diagnostics/analytics';
import { initSentry } from '@/diagnostics/crashReports';
import { installDiagnosticsErrorHandler } from '@/diagnostics/diagnostics';
import { installImageMemoryWarningHandler } from '@/utils/imageMemory';
import { holdToasts } from '@/utils/toasts';

/** Starts what may run only with the member's consent. Each acts once per run; returns what ends the rest. */
export function startRuntime(): () => void {
  holdToasts();
  installDiagnosticsErrorHandler();
  initSentry();
  const removeWarningHandler = installImageMemoryWarningHandler();
  void initUmeng();
  return removeWarningHandler;
}
