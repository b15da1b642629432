import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { View } from 'react-native';

export type ScreenOptions = NativeStackNavigationOptions;

/** What a screen's module exports beside the screen. */
export interface ScreenProps {
  options: ScreenOptions | ((props: { route: { params?: object } }) => ScreenOptions);
}

/** The navigator draws no header: the screen has its own where it needs one. */
export const standardOptions = (title = 'Profile'): ScreenOptions => ({
  headerShown: false,
  headerTransparent: true,
  header: () => <View />,
  title,
});
