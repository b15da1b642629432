import type { AppNavigation } from '@/components/navigation';
import { useStore } from '@/store/hooks';

/** Whether a member is signed in; `ensureLogin` sends a guest to the sign-in screen and answers false. */
export function useAppointmentLogin(navigation: Pick<AppNavigation, 'navigate'>) {
  const loggedIn = useStore(state => Boolean(state.user?.login));
  const ensureLogin = () => {
    if (!loggedIn) navigation.navigate('login');
    return loggedIn;
  };
  return { loggedIn, ensureLogin };
}
