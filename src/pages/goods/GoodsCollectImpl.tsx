import { placeholderScreen } from '@/components/PlaceholderScreen';
import { headerOptions } from '@/components/screenOptions';

export const screenProps = { options: headerOptions('收藏夹') };

export default placeholderScreen('收藏夹');
