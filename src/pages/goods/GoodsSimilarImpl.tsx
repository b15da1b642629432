import { placeholderScreen } from '@/components/PlaceholderScreen';
import { headerOptions } from '@/components/screenOptions';

export const screenProps = { options: headerOptions('相似产品') };

export default placeholderScreen('相似产品');
