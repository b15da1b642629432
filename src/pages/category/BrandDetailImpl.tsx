import { placeholderScreen } from '@/components/PlaceholderScreen';
import { headerOptions } from '@/components/screenOptions';

export const screenProps = { options: headerOptions('品牌详情') };

export default placeholderScreen('品牌详情');
