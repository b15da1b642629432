import { placeholderScreen } from '@/components/PlaceholderScreen';
import { type ScreenProps, standardOptions } from '@/components/screenOptions';

export const screenProps: ScreenProps = {
  options({ route: { params } }) {
    const resumed = params && 'resumePlayback' in params && params.resumePlayback === true;
    return { ...standardOptions('课程'), ...(resumed && { animation: 'slide_from_bottom' }) };
  },
};

export default placeholderScreen('课程');
