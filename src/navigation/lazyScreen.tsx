import { useNavigation } from '@react-navigation/native';
import { type ComponentType, useState } from 'react';
import { useGoBack } from '@/components/navigation';
import type { ScreenOptions, ScreenProps } from '@/components/screenOptions';
import { txOptional } from '@/i18n/tx';
import { useStore } from '@/store/hooks';
import type { Loading } from '@/utils/lazyModule';
import { lazyPart } from './lazyPart';

interface ScreenModule {
  default: ComponentType;
  screenProps: ScreenProps;
}

/**
 * Changes when another member signs in than the last one whom the screen has seen: it then starts anew, without what
 * that one has read or written. One who signs in again after an expired sign-in finds all as it was.
 */
function useMemberTurn(): number {
  const id = useStore(state => (state.user.login ? state.user.self.id : undefined));
  const [seen, setSeen] = useState({ id, turn: 0 });
  if (id !== undefined && id !== seen.id) {
    setSeen({ id, turn: seen.id === undefined ? seen.turn : seen.turn + 1 });
  }
  return seen.turn;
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
      const turn = useMemberTurn();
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
