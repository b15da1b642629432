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

export const album: Album = {
  mayAdd,
  async save(picture) {
    if (!(await mayAdd())) throw new Error('saving to the album is not allowed');
    await Asset.create(picture.startsWith('/') ? `file://${picture}` : picture);
  },
};
