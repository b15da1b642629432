/*
 * Saves under the given name in the cache folder; idempotent lets a repeated download replace the
 * earlier file.
 */
import { File, Paths } from 'expo-file-system';
import type { Download } from './download.types';

export const download: Download = async (url, name) => {
  const file = new File(Paths.cache, name);
  await File.downloadFileAsync(url, file, { idempotent: true });
  return file.uri;
};
