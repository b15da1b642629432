import { NativeModules } from 'react-native';

type Operation<Args extends unknown[] = [], Result = unknown> = (...args: Args) => Promise<Result>;

/** Facts that the diagnostics module keeps; any may be missing. */
export type NativeDiagnostics = Partial<
  Record<
    | 'generatedAt'
    | 'packageName'
    | 'versionName'
    | 'versionCode'
    | 'buildTime'
    | 'installerPackageName'
    | 'lastExitState'
    | 'currentLifecycleState'
    | 'manufacturer'
    | 'brand'
    | 'model'
    | 'device'
    | 'androidRelease'
    | 'androidSdk'
    | 'lastNativeCrash'
    | 'lastJsError'
    | 'breadcrumbs',
    string
  >
>;

export interface TavikDiagnostics {
  recordJsError: Operation<[text: string]>;
  addBreadcrumb: Operation<[text: string]>;
  getDiagnostics: Operation<[], NativeDiagnostics | null | undefined>;
  clearLastCrash: Operation;
  applyCoursePlaybackSystemBars: Operation;
  applyLightNavigationBar: Operation;
  restoreDefaultNavigationBar: Operation;
  restoreDefaultSystemBars: Operation;
  applyDarkStatusBar: Operation<[color: string, translucent: boolean]>;
  applyLightStatusBar: Operation<[color: string, translucent: boolean]>;
}

export interface TavikUmeng {
  init: Operation;
  reportError: Operation<[text: string]>;
  reportSmokeTest: Operation<[text: string]>;
}

export interface TavikMusicExport {
  /** Lets the member choose a place and copies the file there. Answers its address, or nothing when they chose none. */
  saveFile: Operation<[path: string, name: string], string | null | undefined>;
  openFile: Operation<[uri: string]>;
}

// The app's own modules are built for Android only, and an older build may lack an operation.
export const tavikDiagnostics: Partial<TavikDiagnostics> = NativeModules.TavikDiagnostics ?? {};
export const tavikUmeng: Partial<TavikUmeng> = NativeModules.TavikUmeng ?? {};
export const tavikMusicExport: Partial<TavikMusicExport> = NativeModules.TavikMusicExport ?? {};
