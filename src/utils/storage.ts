import { keyValue } from '@/platform/keyValue';

const USER_INFO = 'user_info';

/** `set` writes JSON text, `get` returns the text as it is stored: its callers parse it. */
export const storage = {
  get: (key: string) => keyValue.get(key),
  set: (key: string, value: unknown) => keyValue.set(key, JSON.stringify(value)),
  remove: (key: string) => keyValue.remove(key),
  getUserInfo: () => storage.get(USER_INFO),
  setUserInfo: (profile: unknown) => storage.set(USER_INFO, profile),
  removeUserInfo: () => storage.remove(USER_INFO),
};
