import { placeholderScreen } from '@/components/PlaceholderScreen';
import { standardOptions } from '@/components/screenOptions';

export const screenProps = { options: standardOptions('找回积分密码') };

export default placeholderScreen('找回积分密码');
