import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { createContext, type ReactNode, useCallback, useContext, useEffect, useState } from 'react';
import { Platform, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { systemBars } from '@/platform/systemBars';
import type { BarConfig } from '@/platform/systemBars.types';

type Request = (config: Required<BarConfig>) => void;

const RequestContext = createContext<Request>(() => undefined);
const android = Platform.OS === 'android';

/** Draws the status bar as the focused screen asks for it; on Android its icons stay light. */
export function SystemBarsProvider({ children }: { children: ReactNode }) {
  const [config, setConfig] = useState<Required<BarConfig>>({
    barStyle: 'light-content',
    backgroundColor: colors.night,
    translucent: true,
    title: '',
  });
  const request = useCallback<Request>(
    wanted => setConfig(held => (sameBars(held, wanted) ? held : wanted)),
    [],
  );
  useEffect(() => {
    if (Platform.OS === 'web') systemBars.apply(config);
  }, [config]);
  return (
    <>
      <StatusBar hidden={false} barStyle={android ? 'light-content' : config.barStyle} />
      <RequestContext value={request}>{children}</RequestContext>
      {android && config.barStyle === 'dark-content' && <NightBar />}
    </>
  );
}

/** Light icons would vanish on a light screen, which Android draws under its status bar. */
function NightBar() {
  const { top } = useSafeAreaInsets();
  return <View style={[styles.nightBar, { height: top }]} />;
}

const styles = StyleSheet.create({
  nightBar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    backgroundColor: colors.night,
    pointerEvents: 'none',
  },
});

const sameBars = (a: BarConfig, b: BarConfig) =>
  a.barStyle === b.barStyle &&
  a.backgroundColor === b.backgroundColor &&
  a.translucent === b.translucent &&
  a.title === b.title;

/** Asks for a status bar whenever the screen has the focus; the next screen asks for its own. */
export function useFocusedStatusBar(wanted: BarConfig): void {
  const { barStyle, backgroundColor, translucent = false } = wanted;
  const title = tx(wanted.title ?? '');
  const request = useContext(RequestContext);
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      request({ barStyle, backgroundColor, translucent, title });
      if (Platform.OS !== 'ios') return;
      // An iPhone asks the stack's screen, which for a tab is the one that holds the tabs.
      const screen = navigation.getState()?.type === 'stack' ? navigation : navigation.getParent();
      screen?.setOptions({ statusBarStyle: barStyle === 'light-content' ? 'light' : 'dark' });
    }, [request, navigation, barStyle, backgroundColor, translucent, title]),
  );
}
