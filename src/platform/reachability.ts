import * as NetInfo from '@react-native-community/netinfo';
import { API_SERVER } from '@/config/config';
import type { NetworkState, Reachability } from './reachability.types';

// Where the system itself does not tell, any answer of the studio's server will do: the library's own address is
// not reachable from everywhere.
NetInfo.configure({
  reachabilityUrl: API_SERVER,
  reachabilityMethod: 'HEAD',
  reachabilityTest: async () => true,
  reachabilityLongTimeout: 600_000,
});

const read = ({ isConnected, isInternetReachable, type, details }: NetInfo.NetInfoState): NetworkState => ({
  connected: isConnected,
  internetReachable: isInternetReachable,
  type,
  unmetered:
    isConnected === true &&
    (type === 'wifi' || type === 'ethernet') &&
    details?.isConnectionExpensive !== true,
});

export const reachability: Reachability = {
  subscribe: listener => NetInfo.addEventListener(state => listener(read(state))),
  fetch: async () => read(await NetInfo.fetch()),
};
