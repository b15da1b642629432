import { File, FileMode } from 'expo-file-system';
import { Asset, requestPermissionsAsync } from 'expo-media-library';
import { PermissionsAndroid, Platform } from 'react-native';
import { tx } from '@/i18n/tx';
import type { Album } from './album.types';

// Newer systems let an app add pictures of its own without a right.
const FREE_SINCE = 30;

async function mayAdd(): Promise<boolean> {
  if (Platform.OS === 'ios') return (await requestPermissionsAsync(true)).granted;
  if (Number(Platform.Version) >= FREE_SINCE) return true;
  const answer = await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE', {
    title: tx('申请保存权限'),
    message: tx('开启后才能保存到相册。'),
    buttonNeutral: tx('等会再问我'),
    buttonNegative: tx('取消'),
    buttonPositive: tx('开启'),
  });
  // It no longer asks: without a word from the app, nothing would happen.
  if (answer === 'never_ask_again') throw new Error('the phone refuses by itself');
  return answer === 'granted';
}

const FORMATS: [begins: RegExp, ending: string][] = [
  [/^\xff\xd8/, '.jpg'],
  [/^\x89PNG/, '.png'],
  [/^GIF8/, '.gif'],
  [/^RIFF.{4}WEBP/s, '.webp'],
];

/** iPhones refuse a picture that is of another format than its name says. */
async function rightlyNamed(uri: string): Promise<string> {
  const picture = new File(uri);
  const handle = picture.open(FileMode.ReadOnly);
  const begin = String.fromCharCode(...(await handle.readBytes(12)));
  handle.close();
  const ending = FORMATS.find(([begins]) => begins.test(begin))?.[1];
  if (ending && !uri.endsWith(ending)) await picture.move(new File(uri.replace(/(\.\w+)?$/, ending)));
  return picture.uri;
}

export const album: Album = {
  mayAdd,
  async save(picture) {
    if (!(await mayAdd())) throw new Error('saving to the album is not allowed');
    await Asset.create(await rightlyNamed(picture.startsWith('/') ? `file://${picture}` : picture));
  },
};
