import { onlineServiceWechatId, studioServiceWechatId } from '@/config/config';
import { systemAlert } from '@/platform/systemAlert';
import { toasts } from '@/utils/toasts';
import { copyText } from './copyText';

/** Members write to the studio's services in WeChat, where they look for the name that this copies. */
export const contactService = (wechatId: string) =>
  void copyText(wechatId, () =>
    systemAlert('客服微信号已复制', '请打开微信，在“添加朋友”中粘贴并搜索，添加后即可咨询。', [
      { text: '知道了' },
    ]),
  );

export function contactCustomerService(): void {
  const wechatId = onlineServiceWechatId || studioServiceWechatId;
  if (wechatId) contactService(wechatId);
  else toasts.info('请直接联系您的门店');
}
