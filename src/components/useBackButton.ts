import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { onBackButton } from '@/platform/backButton';
import { useLatest } from '@/utils/latest';

/**
 * For all that lies over a screen: while it is open, the phone's back button calls `close` and the screen stays. What
 * is open on a screen that another one covers stays as it is.
 */
export function useBackButton(open: boolean, close: () => void): void {
  const navigation = use(NavigationContext);
  const latest = useLatest(close);
  useEffect(() => {
    if (!open) return;
    return onBackButton(() => {
      if (navigation?.isFocused() === false) return false;
      latest.current();
      return true;
    });
  }, [open, navigation, latest]);
}
