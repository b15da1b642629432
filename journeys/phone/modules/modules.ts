import { animatedModule } from '../animated/module.ts';
import { keyboardModule } from '../components/keyboard.ts';
import { fontScale, insets, constants as phoneConstants } from '../device.ts';
import { gestureModule } from '../gestures/module.ts';
import { nativeFunctions } from '../nativeState.ts';
import { page, screen, soon } from '../page.ts';
import { windowSize } from '../tree/layout.ts';
import { elements } from '../tree/uiManager.ts';
import { reanimatedModule, workletsModule } from '../worklets/machine.ts';
import { crashReports } from './crashReports.ts';
import { emit } from './deviceEvents.ts';
import { dialogs, shareModule } from './dialogs.ts';
import { iPhoneModules, sendFromIPhone } from './iPhone.ts';
import { links } from './links.ts';
import { network } from './network.ts';
import { alipay, wechat } from './payApps.ts';
import { viewShot } from './pictures.ts';
import { plainStorage } from './storage.ts';
import { idle, notPlayed, off, partOf, unset } from './strict.ts';

type Module = Record<string, unknown>;

const SCALE = 3;

function measures() {
  const window = { ...windowSize(), scale: SCALE, fontScale };
  const pixels = { ...window, width: window.width * SCALE, height: window.height * SCALE, densityDpi: 480 };
  return { window, screen: window, windowPhysicalPixels: pixels, screenPhysicalPixels: pixels };
}

page.addEventListener('resize', () => emit('didUpdateDimensions', measures()));

function connection() {
  const online = page.navigator.onLine;
  // A journey may say what the phone is connected by.
  const { type = 'wifi' } =
    'connection' in page.navigator ? (page.navigator.connection as { type?: string }) : {};
  const details = online ? { isConnectionExpensive: type === 'cellular' } : null;
  return { type: online ? type : 'none', isConnected: online, isInternetReachable: online, details };
}
for (const change of ['online', 'offline']) {
  page.addEventListener(change, () => emit('netInfo.networkStatusDidChange', connection()));
}

const stateNow = () => (screen.visibilityState === 'visible' ? 'active' : 'background');
screen.addEventListener('visibilitychange', () => emit('appStateDidChange', { app_state: stateNow() }));

const constants = (values: () => object): Module => ({ getConstants: values });

/** What the app only asks for being there. */
const bare: Record<string, Module> = {
  BlobModule: idle('addNetworkingHandler createFromParts'),
  DeviceEventManager: {},
  ImageLoader: {},
  KeyboardObserver: {},
  // The app takes each as its JavaScript has it.
  NativeReactNativeFeatureFlagsCxx: idle(
    'cxxNativeAnimatedEnabled defaultTextToOverflowHidden enableImperativeEvents enableIntersectionObserverByDefault enableMutationObserverByDefault enableNativeCSSParsing enablePreparedTextLayout enableResizeObserverByDefault shouldPressibilityUseW3CPointerEventsForHover useSharedAnimatedBackend',
  ),
  RNCWebViewModule: {},
  RNSModule: {},
  SoundManager: idle('playTouchSound'),
};

/** In no build of the app, or not in this repository. */
const ABSENT =
  /^(EXDevLauncher|ExpoGo|ExpoObserve|FrameRateLogger|NativeUnimoduleProxy|PlatformLocalStorage|RNC_AsyncSQLiteDBStorage|RNEdgeToEdge|Tavik(Diagnostics|MusicExport|Umeng))$/;

const known: Record<string, Module> = {
  ...bare,
  ...iPhoneModules,
  AccessibilityInfo: {
    ...idle('announceForAccessibility'),
    ...off(
      'isReduceMotionEnabled isTouchExplorationEnabled isAccessibilityServiceEnabled isInvertColorsEnabled isGrayscaleEnabled isHighTextContrastEnabled',
    ),
    getRecommendedTimeoutMillis: (wished: number, done: (time: number) => void) => done(wished),
  },
  Appearance: { getColorScheme: () => 'light' },
  AppState: {
    getConstants: () => ({ initialAppState: stateNow() }),
    getCurrentAppState: (done: (state: object) => void) => soon(() => done({ app_state: stateNow() })),
  },
  DeviceInfo: constants(() => ({ Dimensions: measures(), isEdgeToEdge: true })),
  DialogManagerAndroid: dialogs,
  ExceptionsManager: {
    reportException({ message, isFatal }: { message: string; isFatal: boolean }) {
      if (isFatal) page.reportError(new Error(message));
    },
  },
  I18nManager: constants(() => ({ isRTL: false, doLeftAndRightSwapInRTL: true })),
  IntentAndroid: links,
  KeyboardController: keyboardModule,
  NativeAnimatedModule: animatedModule,
  NativeAnimatedTurboModule: animatedModule,
  NativeDOMCxx: elements,
  NativeIdleCallbacksCxx: {
    requestIdleCallback: (work: IdleRequestCallback) => page.requestIdleCallback(work),
    cancelIdleCallback: (id: number) => page.cancelIdleCallback(id),
  },
  NativeMicrotasksCxx: { queueMicrotask: queueMicrotask.bind(window) },
  NativePerformanceCxx: {
    ...idle('clearMarks clearMeasures getMarkTime reportMark reportMeasure'),
    now: () => page.performance.now(),
    timeOrigin: () => page.performance.timeOrigin,
    getSupportedPerformanceEntryTypes: () => [],
    getEventCounts: () => [],
    getSimpleMemoryInfo: () => ({}),
    getReactNativeStartupTiming: () => ({}),
  },
  Networking: {
    ...network,
    // An iPhone's request comes as one record.
    sendRequest: (...given: unknown[]) =>
      Reflect.apply(typeof given[0] === 'string' ? network.sendRequest : sendFromIPhone, undefined, given),
  },
  PlatformConstants: {
    ...unset('forceTouchAvailable'),
    getConstants: () => ({
      ...phoneConstants,
      isTesting: false,
      isDisableAnimations: false,
      reactNativeVersion: { major: 0, minor: 88, patch: 2 },
    }),
  },
  RNCAsyncStorage: plainStorage,
  RNSentry: crashReports,
  RNViewShot: viewShot,
  RNCNetInfo: { ...idle('configure'), getCurrentState: async () => connection() },
  RNCSafeAreaContext: constants(() => ({
    initialWindowMetrics: { insets, frame: { x: 0, y: 0, ...windowSize() } },
  })),
  ShareModule: shareModule,
  // The app's pictures come from the place that its code comes from.
  SourceCode: constants(() => ({ scriptURL: `${page.location.origin}/index.bundle` })),
  StatusBarManager: {
    ...idle('setHidden setStyle'),
    getConstants: () => ({ HEIGHT: insets.top, DEFAULT_BACKGROUND_COLOR: 0 }),
  },
  RNGestureHandlerModule: gestureModule,
  ReanimatedModule: reanimatedModule,
  TavikAppUpdate: page.playedPackages as unknown as Module,
  TavikAlipay: alipay,
  TavikWechat: wechat,
  WorkletsModule: workletsModule,
};

/** What is behind the events of any module. */
const EMITTER = idle('addListener removeListeners');

const made = new Map<string, Module>();

export function nativeModule(name: string): Module | null {
  if (ABSENT.test(name)) return null;
  const before = made.get(name);
  if (before) return before;
  const module = { ...EMITTER, ...(known[name] ?? notPlayed(`the module ${name}`)) };
  const get = (_: Module, key: string | symbol) => {
    const value = partOf(module, name, key);
    if (typeof value === 'function') nativeFunctions.add(value);
    return value;
  };
  // It claims to have all that it is asked for, by which both machines know it.
  const now = Object.create(new Proxy(module, { get, has: () => true }));
  made.set(name, now);
  return now;
}
