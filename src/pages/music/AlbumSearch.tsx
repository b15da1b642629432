import { placeholderScreen } from '@/components/PlaceholderScreen';
import { standardOptions } from '@/components/screenOptions';

export const screenProps = { options: standardOptions('Music') };

export default placeholderScreen('Music');
