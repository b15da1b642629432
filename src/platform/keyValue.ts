import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import type { KeyValueStore } from './keyValue.types';

const plain: KeyValueStore = {
  get: key => AsyncStorage.getItem(key),
  set: (key, text) => AsyncStorage.setItem(key, text),
  remove: key => AsyncStorage.removeItem(key),
};

// The sign-in record is a long-lived credential, so it lives in the system's protected storage. A record that an
// earlier build left in the plain store moves there when it is first read.
const guarded: KeyValueStore = {
  async get(key) {
    const kept = await SecureStore.getItemAsync(key);
    if (kept !== null) return kept;
    const earlier = await plain.get(key);
    if (earlier !== null) await guarded.set(key, earlier);
    return earlier;
  },
  async set(key, text) {
    await SecureStore.setItemAsync(key, text, { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK });
    await plain.remove(key);
  },
  async remove(key) {
    await SecureStore.deleteItemAsync(key);
    await plain.remove(key);
  },
};

const storeFor = (key: string) => (key === 'token' ? guarded : plain);

export const keyValue: KeyValueStore = {
  get: key => storeFor(key).get(key),
  set: (key, text) => storeFor(key).set(key, text),
  remove: key => storeFor(key).remove(key),
};
