import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { reachability } from '@/platform/reachability';
import { useDispatch } from '@/store/hooks';

/** Asks for the phone areas whenever the screen comes or goes and when the network is back. */
export function useFreshPhoneAreas(): void {
  const dispatch = useDispatch();
  const focused = useIsFocused();
  const [offline, setOffline] = useState(false);
  useEffect(() => reachability.subscribe(({ connected }) => setOffline(connected === false)), []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of focus asks again
  useEffect(() => {
    if (!offline) void dispatch({ type: 'user/phoneAreaList' });
  }, [offline, focused, dispatch]);
}
