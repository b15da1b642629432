import { useEffect, useRef } from 'react';
import { useStore } from '@/store/hooks';
import { type LatestLoad, useLatestLoad } from '@/utils/latest';

/**
 * The load guard of the booking screens: the latest load wins. When the member signs out, with the screen in view or
 * not, running loads count for nothing, and `forgetMember` clears what was loaded for them.
 */
export function useBookingLoad(forgetMember: () => void): LatestLoad {
  const loggedIn = useStore(state => Boolean(state.user?.login));
  const load = useLatestLoad(loggedIn);
  const forget = useRef(forgetMember);
  forget.current = forgetMember;
  useEffect(() => {
    if (!loggedIn) forget.current();
  }, [loggedIn]);
  return load;
}
