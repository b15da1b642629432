import { useNavigation, useRoute } from '@react-navigation/native';
import { type ComponentType, useEffect, useLayoutEffect, useState } from 'react';
import type { ScreenProps } from '@/components/screenOptions';
import { LoadingView } from './LoadingView';

interface ScreenModule {
  default: ComponentType;
  screenProps: ScreenProps;
}

/** A screen whose module is loaded when the screen is first opened; its options follow from there. */
export function lazyScreen(load: () => Promise<ScreenModule>): ComponentType {
  let loaded: ScreenModule | undefined;
  return function LazyScreen() {
    const navigation = useNavigation();
    const route = useRoute();
    const [module, setModule] = useState(loaded);

    useEffect(() => {
      if (module) return;
      let gone = false;
      load().then(found => {
        loaded = found;
        if (!gone) setModule(found);
      });
      return () => {
        gone = true;
      };
    }, [module]);

    useLayoutEffect(() => {
      if (!module) return;
      const { options } = module.screenProps;
      navigation.setOptions(typeof options === 'function' ? options({ route }) : options);
    }, [module, navigation, route]);

    if (!module) return <LoadingView />;
    const Screen = module.default;
    return <Screen />;
  };
}
