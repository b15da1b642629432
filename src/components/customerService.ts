import { onlineServiceWechatId } from '@/config/config';
import { systemAlert } from '@/platform/systemAlert';
import { copyText } from './copyText';

/** Members write to the studio's services in WeChat, where they look for the name that this copies. */
export const contactService = (wechatId: string) =>
  void copyText(wechatId, () =>
    systemAlert('客服微信号已复制', '请打开微信，在“添加朋友”中粘贴并搜索，添加后即可咨询。', [
      { text: '知道了' },
    ]),
  );

export const contactCustomerService = () => contactService(onlineServiceWechatId);
