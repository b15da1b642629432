import { useState } from 'react';
import { useCloseWhen } from '@/components/useCloseWhen';
import { useStore } from '@/store/hooks';

/** Goes back once a member is signed in; true for one who already was when the screen opened. */
export function useSignedInWatch(): boolean {
  const signedIn = useStore(state => state.user.login);
  const [before] = useState(signedIn);
  useCloseWhen(signedIn);
  return before;
}
