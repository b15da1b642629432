import type { ReactNode } from 'react';
import { useStore } from '@/store/hooks';
import { SignInNotice } from './SignInNotice';

/** What only a member has: a guest is offered to sign in instead. */
export function MembersOnly({ children }: { children: ReactNode }) {
  const login = useStore(state => state.user.login);
  return login ? children : <SignInNotice />;
}
