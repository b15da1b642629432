import { onlineServiceWechatId } from '@/config/config';
import { copyText } from './copyText';

/** Members write to the studio's service in WeChat. */
export const contactCustomerService = () => void copyText(onlineServiceWechatId);
