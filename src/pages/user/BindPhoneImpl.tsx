import { placeholderScreen } from '@/components/PlaceholderScreen';
import { standardOptions } from '@/components/screenOptions';

export const screenProps = { options: standardOptions('绑定手机') };

export default placeholderScreen('绑定手机');
