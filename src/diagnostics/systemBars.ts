import { tavikDiagnostics } from '@/platform/nativeModules';
import { attempt } from './attempt';

// Android only: each is the native call's promise, or false where there is none.
export const applyCoursePlaybackSystemBars = () =>
  attempt(() => tavikDiagnostics.applyCoursePlaybackSystemBars?.());
export const applyLightNavigationBar = () => attempt(() => tavikDiagnostics.applyLightNavigationBar?.());
export const restoreDefaultNavigationBar = () =>
  attempt(() => tavikDiagnostics.restoreDefaultNavigationBar?.());
export const restoreDefaultSystemBars = () => attempt(() => tavikDiagnostics.restoreDefaultSystemBars?.());
