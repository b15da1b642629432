import { NativeModules } from 'react-native';
import type { Wechat } from './wechat.types';

const missing = () => Promise.reject(new Error('this build has no WeChat SDK'));

const without: Wechat = {
  isWXAppInstalled: async () => false,
  launchMini: missing,
  shareToSession: missing,
  shareToTimeline: missing,
  shareToFavorite: missing,
  sendAuthRequest: missing,
  pay: missing,
};

/** The native module registers the app with WeChat; in a build without the SDK WeChat counts as not installed. */
export const wechat: Wechat = NativeModules.TavikWechat ?? without;
