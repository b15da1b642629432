import { Platform } from 'react-native';
import { placeholderScreen } from '@/components/PlaceholderScreen';
import { type ScreenProps, standardOptions } from '@/components/screenOptions';
import { colors } from '@/config/colors';

const title = '课程小节';

export const screenProps: ScreenProps = {
  options:
    Platform.OS === 'ios'
      ? {
          title,
          headerShown: true,
          headerStyle: { backgroundColor: colors.night },
          headerTintColor: '#FFFFFF',
        }
      : standardOptions(title),
};

export default placeholderScreen(title);
