import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** What a screen's content leaves free at its end, clear of the home indicator. */
export const useBottomSpace = (least = 24) => Math.max(useSafeAreaInsets().bottom, least);
