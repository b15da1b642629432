import { openUrl } from '@/platform/openUrl';
import { toasts } from '@/utils/toasts';

export const LinkingFunc = {
  /** Opens the phone's dialler with the number. */
  async openTel(phone: string | number): Promise<void> {
    await openUrl(`tel:${phone}`).catch(() => toasts.info('不能拨打电话!'));
  },
};
