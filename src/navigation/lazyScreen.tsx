import { CommonActions, type NavigationState, useNavigation, useRoute } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { useGoBack } from '@/components/navigation';
import type { ScreenOptions, ScreenProps } from '@/components/screenOptions';
import { txOptional } from '@/i18n/tx';
import { useMemberId } from '@/store/hooks';
import type { Loading } from '@/utils/lazyModule';
import { LoadingView } from './LoadingView';
import { lazyPart } from './lazyPart';

interface ScreenModule {
  default: ComponentType;
  screenProps: ScreenProps;
}

/**
 * Changes when another member signs in than the last one whom the screen has seen. One who signs in again after an
 * expired sign-in finds all as it was.
 */
function useMemberTurn(): number {
  const member = useMemberId();
  const [seen, setSeen] = useState({ member, turn: 0 });
  if (member && member !== seen.member) setSeen({ member, turn: seen.turn + (seen.member ? 1 : 0) });
  return seen.turn;
}

/** Closes the screen, wherever in the stack it is. */
const without = (key: string) => (state: NavigationState) => {
  const routes = state.routes.filter(route => route.key !== key);
  return CommonActions.reset({ ...state, routes, index: routes.length - 1 });
};

/**
 * What a screen was opened with, has read and was told belongs to a member: for another one a tab starts anew, and any
 * other screen closes.
 */
function useOwnScreen(): number | undefined {
  const navigation = useNavigation();
  const { key } = useRoute();
  const turn = useMemberTurn();
  const closed = turn > 0 && navigation.getState()?.type === 'stack';
  useEffect(() => {
    if (closed) navigation.dispatch(without(key));
  }, [closed, navigation, key]);
  return closed ? undefined : turn;
}

/**
 * A route whose screen and options are taken from the screen's module when the route is first opened. On phones the
 * options are there before the screen slides in; a browser draws the screen with them once it has the module.
 */
export function lazyScreen(load: () => Loading<ScreenModule>) {
  const { Part, open, prepare } = lazyPart(load);
  return {
    prepare,
    component: function LazyScreen() {
      const navigation = useNavigation();
      const goBack = useGoBack();
      const turn = useOwnScreen();
      if (turn === undefined) return <LoadingView />;
      return (
        <Part
          key={turn}
          onBack={navigation.canGoBack() ? goBack : undefined}
          // Has the navigator ask for the options again.
          onLoaded={() => navigation.setOptions({})}
        />
      );
    },
    options({ route }: { route: { params?: object } }): ScreenOptions {
      const options = open()?.screenProps.options ?? {};
      if (typeof options === 'function') return options({ route });
      return { ...options, title: txOptional(options.title) };
    },
  };
}
