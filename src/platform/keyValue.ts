import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import type { KeyValueStore } from './keyValue.types';

const plain: KeyValueStore = {
  get: key => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: key => AsyncStorage.removeItem(key),
};

// The sign-in record is a long-lived credential, so it lives in the system's protected storage. The plain store notes
// that it is there: what a removed app left behind signs nobody in after a new installation. A record that an earlier
// build kept in the plain store moves over when it is first read.
const GUARDED = 'guarded';

const guarded: KeyValueStore = {
  async get(key) {
    const text = await plain.get(key);
    if (text === GUARDED) return SecureStore.getItemAsync(key);
    // On a full phone it moves at a later start.
    if (text !== null) await guarded.set(key, text).catch(() => undefined);
    return text;
  },
  async set(key, text) {
    const write = () =>
      SecureStore.setItemAsync(key, text, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK });
    // A record whose key the system has lost can stand in the way.
    await write().catch(() => SecureStore.deleteItemAsync(key).then(write));
    await plain.set(key, GUARDED);
  },
  async remove(key) {
    await plain.remove(key);
    await SecureStore.deleteItemAsync(key);
  },
};

const storeFor = (key: string) => (key === 'token' ? guarded : plain);

export const keyValue: KeyValueStore = {
  get: key => storeFor(key).get(key),
  set: (key, text) => storeFor(key).set(key, text),
  remove: key => storeFor(key).remove(key),
};
