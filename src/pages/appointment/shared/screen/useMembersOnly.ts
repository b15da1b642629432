import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

/**
 * Sends a guest to sign in when the screen comes into view; one who comes back without having done so goes on back, as
 * the screen has nothing for them. Keep both functions the same from draw to draw.
 */
export function useMembersOnly(ensureLogin: () => boolean, back: () => void): void {
  const sentToSignIn = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (sentToSignIn.current) back();
      else sentToSignIn.current = !ensureLogin();
    }, [ensureLogin, back]),
  );
}
