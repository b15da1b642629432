import { about, insets } from '../device.ts';
import { page } from '../page.ts';
import { fileSystem } from './files.ts';
import { AlbumPicture, handOn, pickPictures, pictures } from './pictures.ts';
import { EventEmitter, NativeModule, SharedObject, SharedRef } from './sharedObjects.ts';
import { Playlist } from './sound.ts';
import { protectedStorage } from './storage.ts';
import { VideoPlayer } from './video.ts';

/** Journeys choose the build that is installed. */
const played = { buildNumber: '119', ...JSON.parse(page.localStorage.getItem('playedPhone') ?? '{}') };

const GRANTED = { granted: true, status: 'granted', canAskAgain: true, expires: 'never' };

const known: Record<string, object> = {
  ExpoApplication: {
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: played.buildNumber,
    applicationId: 'com.tavik',
  },
  ExpoAudio: { AudioPlaylist: Playlist, setAudioModeAsync: async () => undefined },
  ExpoCamera: {
    getCameraPermissionsAsync: async () => GRANTED,
    requestCameraPermissionsAsync: async () => GRANTED,
  },
  ExpoClipboard: {
    setStringAsync: async (text: string) => {
      await page.navigator.clipboard.writeText(text);
      return true;
    },
  },
  ExpoCrypto: {
    randomUUID: () => page.crypto.randomUUID(),
    getRandomValues: (values: Uint8Array<ArrayBuffer>) => page.crypto.getRandomValues(values),
  },
  ExpoDevice: about,
  ExpoImageManipulator: pictures,
  ExpoLocalization: {
    getCalendars: () => [{ timeZone: 'Asia/Shanghai' }],
    getLocales: () => [{ languageTag: 'zh-CN' }],
  },
  ExpoMediaLibraryNext: { Asset: AlbumPicture, requestPermissionsAsync: async () => GRANTED },
  ExpoSecureStore: protectedStorage,
  ExpoSharing: { shareAsync: handOn },
  ExpoSplashScreen: {
    preventAutoHideAsync: async () => true,
    internalPreventAutoHideAsync: async () => true,
  },
  ExpoUpdates: {
    isEnabled: false,
    isEmergencyLaunch: false,
    checkAutomatically: 'NEVER',
    channel: '',
    manifest: undefined,
    manifestString: undefined,
  },
  ExpoVideo: { VideoPlayer, isPictureInPictureSupported: () => false },
  ExponentImagePicker: { launchImageLibraryAsync: pickPictures },
  ExponentConstants: {
    manifest: JSON.stringify({ name: 'Orvelle', slug: 'tavik' }),
    statusBarHeight: insets.top,
  },
  FileSystem: fileSystem,
};

/** In no build of the app. */
const ABSENT = /^(ExpoObserve|ExpoAppMetrics|ExpoGo|EXDevLauncher|ExponentDevLauncher)$/;

/** What the stage does not play answers nothing; its classes make objects that do the same. */
const answering = (own: object): object =>
  new Proxy(own, {
    get(target, name, receiver) {
      if (name in target) return Reflect.get(target, name, receiver);
      if (typeof name === 'symbol' || name === 'then') return undefined;
      const missing = /^[A-Z]/.test(name)
        ? class extends SharedObject {
            constructor() {
              super();
              // biome-ignore lint/correctness/noConstructorReturn: the object itself must answer.
              return answering(this) as this;
            }
          }
        : () => undefined;
      Reflect.set(target, name, missing);
      return missing;
    },
  });

const made = new Map<string, object>();

function find(name: string): object | undefined {
  if (ABSENT.test(name)) return undefined;
  const module = made.get(name) ?? answering(Object.assign(new NativeModule(), known[name]));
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
