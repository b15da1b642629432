import type { ReactNode } from 'react';
import { useStore } from '@/store/hooks';
import { Notice } from './Notice';
import { useEnsureLogin } from './useEnsureLogin';

/** What only a member has: a guest is offered to sign in instead. */
export function MembersOnly({ children }: { children: ReactNode }) {
  const login = useStore(state => state.user.login);
  const ensureLogin = useEnsureLogin();
  if (login) return children;
  return <Notice icon="user-round" title="请先登录" action="去登录" onPress={ensureLogin} />;
}
