import { use } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

/** What a screen's content, or a sheet's, leaves free at its end, clear of the home indicator. */
export const useBottomSpace = (least = 24) => Math.max(use(SafeAreaInsetsContext)?.bottom ?? 0, least);
