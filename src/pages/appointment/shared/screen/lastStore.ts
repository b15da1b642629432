import { keyValue } from '@/platform/keyValue';
import { resolveStoreId } from '../api/replies';

const KEY = 'appointment:lastStoreId';
const ignore = () => {};

/** The store that this phone showed last. Without it the tab only opens on another one, so failures don't matter. */
export const lastStore = {
  read: () =>
    keyValue.get(KEY).then(
      storeId => storeId ?? '',
      () => '',
    ),
  write: (storeId: string) => void keyValue.set(KEY, storeId).catch(ignore),
  remove: () => void keyValue.remove(KEY).catch(ignore),
};

/** The store that a screen is for, where its route names none: the one in which the member last looked for classes. */
export const readUsualStore = async (): Promise<string> => (await lastStore.read()) || resolveStoreId();
