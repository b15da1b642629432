import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { AppNavigation } from '@/components/navigation';
import { onBackButton } from '@/platform/backButton';

/** Goes back, or on to the parent screen where there is nothing to go back to. */
export function useBack(navigation: AppNavigation, toParent: () => void): () => void {
  const parent = useRef(toParent);
  parent.current = toParent;
  return useCallback(() => {
    if (navigation.canGoBack()) navigation.goBack();
    else parent.current();
  }, [navigation]);
}

/** The phone's back button does the same as the screen's own while the screen has the focus. */
export const useBackKey = (back: () => void) => useFocusEffect(useCallback(() => onBackButton(back), [back]));
