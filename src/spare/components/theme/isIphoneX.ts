import { Dimensions, Platform } from 'react-native';

/** Phones with a home button have 16:9 screens, all with a home indicator are longer. */
export const isLongScreen = (width: number, height: number) =>
  Math.max(width, height) / Math.min(width, height) > 2;

const { width, height } = Dimensions.get('window');

/** An iPhone with a home indicator, which controls at the bottom must clear. */
export const isIphoneX =
  Platform.OS === 'ios' && !Platform.isPad && !Platform.isTV && isLongScreen(width, height);
