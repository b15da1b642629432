import { placeholderScreen } from '@/components/PlaceholderScreen';
import { plainOptions } from '@/components/screenOptions';

export const screenProps = { options: plainOptions };

export default placeholderScreen('card/myDetail');
