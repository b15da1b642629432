import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback, useState } from 'react';
import type { RouteParams, TabName } from '@/navigation/params';
import { useLatest } from '@/utils/latest';
import { Taps } from './slip';

export type AppRoutes = { [Name in keyof RouteParams]: RouteParams[Name] } & Record<
  TabName | 'HomeMain',
  undefined
>;
export type AppNavigation = NativeStackNavigationProp<AppRoutes>;

/** The stack of all screens, also from within a tab. */
export function useAppNavigation(): AppNavigation {
  const navigation = useNavigation<AppNavigation>();
  return navigation.getState().type === 'stack' ? navigation : navigation.getParent<AppNavigation>();
}

/** Leaves the screen: goes back, or does `otherwise` where there is nothing to go back to. */
export function useLeave(otherwise?: () => void): () => void {
  const navigation = useNavigation();
  const latest = useLatest(otherwise);
  return useCallback(() => {
    if (latest.current && !navigation.canGoBack()) latest.current();
    else navigation.goBack();
  }, [navigation, latest]);
}

const backTaps = new Taps();

/**
 * The same for a tap. The second of two quick ones does nothing, though it may meet the arrow of the screen beneath.
 */
export function useGoBack(otherwise?: () => void): () => void {
  const navigation = useNavigation();
  const leave = useLeave(otherwise);
  const [openedAt] = useState(() => Date.now());
  return useCallback(() => {
    if (!navigation.isFocused() || backTaps.isSlip(openedAt)) return;
    backTaps.count();
    leave();
  }, [navigation, leave, openedAt]);
}

type Given<Name extends keyof RouteParams> = NonNullable<RouteParams[Name]>;

/** The parameters that the screen was opened with. */
export const useParams = <Name extends keyof RouteParams>(): Given<Name> =>
  (useRoute().params ?? {}) as Given<Name>;
