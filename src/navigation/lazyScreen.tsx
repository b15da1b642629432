import { useNavigation } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { useGoBack } from '@/components/navigation';
import type { ScreenOptions, ScreenProps } from '@/components/screenOptions';
import { txOptional } from '@/i18n/tx';
import type { Loading } from '@/utils/lazyModule';
import { lazyPart } from './lazyPart';

interface ScreenModule {
  default: ComponentType;
  screenProps: ScreenProps;
}

/**
 * A route whose screen and options are taken from the screen's module when the route is first opened. On phones the
 * options are there before the screen slides in; a browser draws the screen with them once it has the module.
 */
export function lazyScreen(load: () => Loading<ScreenModule>) {
  const { Part, open } = lazyPart(load);
  return {
    /** Has the module ready before the route is opened. */
    prepare: () => void open(),
    component: function LazyScreen() {
      const navigation = useNavigation();
      const goBack = useGoBack();
      return (
        <Part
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
