import { setting } from './settings';

export const AppID = setting('WECHAT_APP_ID') ?? '';
export const AppSecret = setting('WECHAT_APP_SECRET') ?? '';
/** The id of the studio's mini-program. */
export const AppMiniGhId = setting('WECHAT_MINI_PROGRAM_ID') ?? '';
/** Shown by a WeChat too old for mini-programs. */
export const wechatFallbackPage = setting('WECHAT_FALLBACK_URL') ?? '';
export const wechatApi = setting('WECHAT_API') || 'https://api.weixin.qq.com';
