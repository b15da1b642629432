import { placeholderScreen } from '@/components/PlaceholderScreen';
import { headerOptions } from '@/components/screenOptions';

export const screenProps = { options: headerOptions('') };

export default placeholderScreen('order/offline/detail');
