import { useCallback, useMemo } from 'react';
import type { AppNavigation } from '@/components/navigation';
import { useStore } from '@/store/hooks';

/** Whether a member is signed in; `ensureLogin` sends a guest to the sign-in screen and answers false. */
export function useAppointmentLogin(navigation: Pick<AppNavigation, 'navigate'>) {
  const loggedIn = useStore(state => Boolean(state.user?.login));
  const ensureLogin = useCallback(() => {
    if (!loggedIn) navigation.navigate('login');
    return loggedIn;
  }, [loggedIn, navigation]);
  return useMemo(() => ({ loggedIn, ensureLogin }), [loggedIn, ensureLogin]);
}
