import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { reachability } from '@/platform/reachability';
import type { PhoneArea } from '@/services/user';
import { useDispatch, useStore } from '@/store/hooks';

/** The phone areas, asked for again whenever the screen comes or goes and when the network is back. */
export function useFreshPhoneAreas(): PhoneArea[] {
  const dispatch = useDispatch();
  const focused = useIsFocused();
  const [offline, setOffline] = useState(false);
  useEffect(() => reachability.subscribe(({ connected }) => setOffline(connected === false)), []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of focus asks again
  useEffect(() => {
    if (!offline) void dispatch({ type: 'user/phoneAreaList' });
  }, [offline, focused, dispatch]);
  return useStore(state => state.user.phoneAreaList);
}
