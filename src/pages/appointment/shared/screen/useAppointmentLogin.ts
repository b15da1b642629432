import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useStore } from '@/store/hooks';

/** Whether a member is signed in; `ensureLogin` sends a guest to the sign-in screen and answers false. */
export const useAppointmentLogin = () => ({
  loggedIn: useStore(state => state.user.login),
  ensureLogin: useEnsureLogin(),
});
