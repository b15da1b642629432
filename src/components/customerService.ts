import { onlineServiceWechatId } from '@/config/config';
import { clipboard } from '@/platform/clipboard';
import { toasts } from '@/utils/toasts';

export async function copyWechatId(id: string): Promise<void> {
  const copied = await clipboard.set(id).then(
    () => true,
    () => false,
  );
  toasts.info(copied ? '已复制' : '复制失败，请重试');
}

/** Members write to the studio's service in WeChat. */
export const contactCustomerService = () => void copyWechatId(onlineServiceWechatId);
