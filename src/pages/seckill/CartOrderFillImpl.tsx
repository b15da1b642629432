import { placeholderScreen } from '@/components/PlaceholderScreen';
import { headerOptions } from '@/components/screenOptions';

export const screenProps = { options: headerOptions('秒杀立即抢购') };

export default placeholderScreen('秒杀立即抢购');
