/*
 * Two GET calls for WeChat, used by the wechat model.
 */
import { get } from '@/utils/service';

export const wechatService = {
  buildConfig: get('/server/wechat/buildConfig'),
  code: get('/server/wechat/code'),
};
