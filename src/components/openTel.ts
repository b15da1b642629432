import { Linking } from 'react-native';
import { toasts } from '@/utils/toasts';

export const LinkingFunc = {
  /** Opens the phone's dialler with the number. */
  async openTel(phone: string | number): Promise<void> {
    const link = `tel:${phone}`;
    const possible = await Linking.canOpenURL(link).catch(() => false);
    if (possible) await Linking.openURL(link);
    else toasts.info('不能拨打电话!');
  },
};
