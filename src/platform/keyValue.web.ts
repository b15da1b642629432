/*
 * Uses localStorage; the async functions turn its exceptions, such as a full quota, into
 * rejections.
 */
import type { KeyValueStore } from './keyValue.types';

export const keyValue: KeyValueStore = {
  get: async key => localStorage.getItem(key),
  set: async (key, text) => localStorage.setItem(key, text),
  remove: async key => localStorage.removeItem(key),
};
