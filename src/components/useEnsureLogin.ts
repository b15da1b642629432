import { useStore } from '@/store/hooks';
import { useAppNavigation } from './navigation';

/** Whether a member is signed in; a guest is sent to the sign-in screen. */
export function useEnsureLogin(): () => boolean {
  const login = useStore(state => state.user.login);
  const navigation = useAppNavigation();
  return () => {
    if (!login) navigation.navigate('login');
    return login;
  };
}
