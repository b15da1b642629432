import { placeholderScreen } from '@/components/PlaceholderScreen';
import { standardOptions } from '@/components/screenOptions';

export const screenProps = { options: standardOptions('登录') };

export default placeholderScreen('登录');
