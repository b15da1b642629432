import { placeholderScreen } from '@/components/PlaceholderScreen';
import { standardOptions } from '@/components/screenOptions';

export const screenProps = { options: standardOptions('核销码') };

export default placeholderScreen('核销码');
