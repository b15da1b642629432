import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import type { RouteParams, TabName } from '@/navigation/params';

export type AppRoutes = { [Name in keyof RouteParams]: RouteParams[Name] } & Record<
  TabName | 'HomeMain',
  undefined
>;
export type AppNavigation = NativeStackNavigationProp<AppRoutes>;

/** The stack of all screens, also from within a tab. */
export function useAppNavigation(): AppNavigation {
  const navigation = useNavigation<AppNavigation>();
  const isStack = 'push' in navigation;
  return isStack ? navigation : (navigation as AppNavigation).getParent<AppNavigation>();
}

type Given<Name extends keyof RouteParams> = NonNullable<RouteParams[Name]>;

/** The parameters that the screen was opened with. */
export const useRouteParams = <Name extends keyof RouteParams>(): Given<Name> =>
  (useRoute().params ?? {}) as Given<Name>;
