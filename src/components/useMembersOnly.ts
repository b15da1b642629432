import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStore } from '@/store/hooks';
import { useAppNavigation, useLeave } from './navigation';

/** How often somebody has come back from the sign-in without having signed in. */
let declined = 0;

/**
 * Sends a guest to sign in when the screen comes into view. One who declines leaves it, as it has nothing for them, and
 * the screens beneath that had a member; `otherwise` says where to where there is nothing to go back to. Tells whether
 * a member is signed in.
 */
export function useMembersOnly(otherwise?: () => void): boolean {
  const login = useStore(state => state.user.login);
  // Who comes back with a new password is about to use it.
  const recovered = useStore(({ user }) =>
    user.editPasswordByFind.code === 0 ? user.editPasswordByFind : 0,
  );
  const navigation = useAppNavigation();
  const leave = useLeave(otherwise);
  const asked = useRef<unknown>(undefined);
  const seen = useRef(declined);
  useFocusEffect(
    useCallback(() => {
      if (!login && asked.current === recovered) declined += 1;
      if (!login && declined > seen.current) return leave();
      asked.current = login ? undefined : recovered;
      seen.current = declined;
      if (!login) navigation.navigate('login');
    }, [login, recovered, navigation, leave]),
  );
  return login;
}
