import { Platform } from 'react-native';
import { placeholderScreen } from '@/components/PlaceholderScreen';
import { type ScreenProps, standardOptions } from '@/components/screenOptions';

const title = '课程小节';

export const screenProps: ScreenProps = {
  options:
    Platform.OS === 'ios'
      ? { title, headerShown: true, headerStyle: { backgroundColor: '#0E0B11' }, headerTintColor: '#FFFFFF' }
      : standardOptions(title),
};

export default placeholderScreen(title);
