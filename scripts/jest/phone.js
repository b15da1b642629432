// Stands in for what has no JavaScript side on a phone.
const mockSecrets = new Map();
jest.mock('expo-secure-store', () => ({
  getItemAsync: async key => mockSecrets.get(key) ?? null,
  setItemAsync: async (key, text) => void mockSecrets.set(key, text),
  deleteItemAsync: async key => void mockSecrets.delete(key),
}));
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () =>
  require('@react-native-community/netinfo/jest/netinfo-mock'),
);
jest.mock('expo-audio', () => ({
  setAudioModeAsync: async () => undefined,
  createAudioPlaylist: () => new Proxy({}, { get: () => () => undefined }),
}));
jest.mock('expo-splash-screen', () => ({
  preventAutoHideAsync: async () => true,
  setOptions: () => undefined,
  hide: () => undefined,
}));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('react-native-worklets', () => ({
  ...jest.requireActual('react-native-worklets'),
  getUIRuntimeHolder: () => ({}),
}));
require('react-native-gesture-handler/jestSetup');

// Node's own, in the place of the phone's.
globalThis.fetch = globalThis.originalfetch;
// The phone is never idle: screens are loaded when they are opened.
globalThis.requestIdleCallback = () => 0;
