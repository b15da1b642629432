import { files } from '@/platform/files';
import { offlineFiles } from './offlineFiles';
import { OfflineLibrary } from './offlineLibrary';

const libraries = new Map<number, OfflineLibrary>();

/** The kept music of a member: the same library for all who ask. */
export function musicOffline(account: number): OfflineLibrary {
  if (!Number.isSafeInteger(account) || account <= 0) throw new Error('请先登录');
  let library = libraries.get(account);
  if (!library) {
    library = new OfflineLibrary(offlineFiles(account, files));
    libraries.set(account, library);
  }
  return library;
}
