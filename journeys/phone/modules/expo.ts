import { videoViews } from '../components/video.ts';
import { about, insets } from '../device.ts';
import { page } from '../page.ts';
import { fileSystem } from './files.ts';
import { AlbumPicture, handOn, pickPictures, pictures } from './pictures.ts';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './sharedObjects.ts';
import { Playlist } from './sound.ts';
import { protectedStorage } from './storage.ts';
import { idle, notPlayed, partOf, unset } from './strict.ts';
import { VideoPlayer } from './video.ts';

/** Journeys choose the build that is installed. */
const played = { buildNumber: '119', ...JSON.parse(page.localStorage.getItem('playedPhone') ?? '{}') };

const GRANTED = { granted: true, status: 'granted', canAskAgain: true, expires: 'never' };

/** A class of which the app only derives its own, or a view without functions. */
const Bare = SharedObject;

const known: Record<string, object> = {
  ExpoApplication: {
    ...unset('applicationName'),
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: played.buildNumber,
    applicationId: 'com.tavik',
  },
  ExpoAsset: { downloadAsync: async (url: string) => url },
  ExpoAudio: {
    AudioPlayer: Bare,
    AudioRecorder: Bare,
    AudioPlaylist: Playlist,
    setAudioModeAsync: async () => undefined,
  },
  ExpoBattery: { getBatteryLevelAsync: async () => 0.57 },
  ExpoCamera: {
    ...unset('FlashMode Type isDocumentScannerAvailable isModernBarcodeScannerAvailable'),
    Picture: Bare,
    getCameraPermissionsAsync: async () => GRANTED,
    requestCameraPermissionsAsync: async () => GRANTED,
  },
  ExpoClipboard: {
    ...unset('isPasteButtonAvailable'),
    setStringAsync: async (text: string) => {
      // A browser may refuse it, a phone does not.
      await page.navigator.clipboard.writeText(text).catch(() => undefined);
      return true;
    },
  },
  ExpoCrypto: {
    randomUUID: () => page.crypto.randomUUID(),
    getRandomValues: (values: Uint8Array<ArrayBuffer>) => page.crypto.getRandomValues(values),
  },
  ExpoCryptoAES: { EncryptionKey: Bare, SealedData: Bare },
  ExpoDevice: {
    ...unset(
      'designName deviceName deviceType deviceYearClass isDevice modelId osBuildFingerprint osBuildId osInternalBuildId platformApiLevel productName supportedCpuArchitectures totalMemory',
    ),
    ...about,
  },
  ExpoImage: { Image: Bare, clearDiskCache: async () => true, clearMemoryCache: async () => true },
  ExpoImageManipulator: pictures,
  ExpoLocalization: {
    getCalendars: () => [{ timeZone: 'Asia/Shanghai' }],
    getLocales: () => [{ languageTag: 'zh-CN' }],
  },
  ExpoLinearGradient: {},
  ExpoMediaLibraryNext: {
    Album: Bare,
    Query: Bare,
    Asset: AlbumPicture,
    requestPermissionsAsync: async () => GRANTED,
  },
  ExpoSecureStore: {
    ...unset(
      'AFTER_FIRST_UNLOCK AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY ALWAYS ALWAYS_THIS_DEVICE_ONLY WHEN_PASSCODE_SET_THIS_DEVICE_ONLY WHEN_UNLOCKED WHEN_UNLOCKED_THIS_DEVICE_ONLY',
    ),
    ...protectedStorage,
  },
  ExpoSharing: { shareAsync: handOn },
  ExpoSplashScreen: {
    ...idle('hide setOptions'),
    preventAutoHideAsync: async () => true,
    internalPreventAutoHideAsync: async () => true,
  },
  ExpoUpdates: {
    ...unset(
      'commitTime createdAt emergencyLaunchReason initialContext launchDuration localAssets manifest manifestString runtimeVersion shouldDeferToNativeForAPIMethodAvailabilityInDevelopment updateId',
    ),
    isEnabled: true,
    isEmbeddedLaunch: true,
    isUsingEmbeddedAssets: true,
    isEmergencyLaunch: false,
    checkAutomatically: 'NEVER',
    channel: '',
    checkForUpdateAsync: async () => ({ isAvailable: false, isRollBackToEmbedded: false }),
  },
  ExpoVideo: { VideoPlayer, ViewPrototypes: videoViews, isPictureInPictureSupported: () => false },
  ExponentImagePicker: { launchImageLibraryAsync: pickPictures },
  ExponentConstants: {
    ...unset(
      'appOwnership debugMode easConfig executionEnvironment expoConfig expoRuntimeVersion expoVersion name sessionId',
    ),
    manifest: JSON.stringify({ name: 'Orvelle', slug: 'tavik' }),
    statusBarHeight: insets.top,
  },
  FileSystem: fileSystem,
};

/** In no build of the app. */
const ABSENT = /^(ExpoObserve|ExpoAppMetrics|ExpoGo|EXDevLauncher|ExponentDevLauncher|NativeModulesProxy)$/;

const made = new Map<string, object>();

function find(name: string): object | undefined {
  if (ABSENT.test(name)) return undefined;
  const own = known[name] ?? notPlayed(`the module ${name}`);
  const get = (module: object, key: string | symbol) => partOf(module, name, key);
  const module =
    made.get(name) ?? new Proxy(Object.assign(new NativeModule(), { ViewPrototypes: {} }, own), { get });
  made.set(name, module);
  return module;
}

/** The props and events of Expo's own views, which the phone names. */
const VIEWS: Record<string, { props: string; events: string } | undefined> = {
  ExpoImage: {
    props:
      'source placeholder contentFit contentPosition placeholderContentFit placeholderContentPosition transition blurRadius tintColor priority cachePolicy recyclingKey backgroundColor borderRadius allowDownscaling autoplay',
    events: 'onLoadStart onLoad onProgress onError onDisplay',
  },
  ExpoLinearGradient: { props: 'colors locations startPoint endPoint dither', events: '' },
  ExpoVideo: {
    props: 'player nativeControls contentFit surfaceType fullscreenOptions',
    events: 'onFirstFrameRender onFullscreenEnter onFullscreenExit',
  },
  ExpoCamera: {
    props: 'facing active barcodeScannerSettings barcodeScannerEnabled enableTorch flashMode',
    events: 'onBarcodeScanned onCameraReady onMountError',
  },
};

function getViewConfig(module: string) {
  const { props = '', events = '' } = VIEWS[module] ?? {};
  const names = (text: string) => text.split(' ').filter(Boolean);
  const event = (name: string) => [`top${name.slice(2)}`, { registrationName: name }];
  return {
    validAttributes: Object.fromEntries([...names(props), ...names(events)].map(name => [name, true])),
    directEventTypes: Object.fromEntries(names(events).map(event)),
  };
}

export const expo = {
  EventEmitter,
  SharedObject,
  SharedRef,
  NativeModule,
  getViewConfig,
  uuidv4: () => page.crypto.randomUUID(),
  reloadAppAsync: async () => page.location.reload(),
  modules: new Proxy(
    {},
    { get: (_, name) => (typeof name === 'string' ? find(name) : undefined), has: () => true },
  ),
};
