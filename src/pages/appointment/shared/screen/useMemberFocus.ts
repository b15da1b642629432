import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';

interface Screen {
  ensureLogin: () => boolean;
  load: () => Promise<unknown>;
  back: () => void;
}

/**
 * Loads whenever the screen comes into view. A guest is sent to sign in; one who comes back without having done so
 * goes on back, as the screen has nothing for them. Keep all three functions the same from draw to draw.
 */
export function useMemberFocus({ ensureLogin, load, back }: Screen): void {
  const sentToSignIn = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (sentToSignIn.current) back();
      else if (ensureLogin()) void load();
      else sentToSignIn.current = true;
    }, [ensureLogin, load, back]),
  );
}
