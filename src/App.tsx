import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { SystemBarsProvider } from '@/components/header/SystemBarsProvider';
import type { AppRoutes } from '@/components/navigation';
import { antdTheme } from '@/config/antdTheme';
import { HomeStack } from '@/navigation/HomeStack';
import { ensureAppStore } from '@/store/appStore';
import '@/theme/appTheme';
import { Provider as Kit } from '@/ui/Provider';

const store = ensureAppStore();
const navigation = createNavigationContainerRef<AppRoutes>();

declare global {
  /** Opens screens by route name from outside the tree. */
  var appNavigation: typeof navigation | undefined;
}
global.appNavigation = navigation;

export default function App() {
  return (
    <GestureHandlerRootView style={styles.root}>
      <Provider store={store as unknown as Store}>
        <SafeAreaProvider style={styles.root} initialMetrics={initialWindowMetrics}>
          <KeyboardProvider>
            <Kit theme={antdTheme}>
              <SystemBarsProvider>
                <NavigationContainer ref={navigation}>
                  <HomeStack />
                </NavigationContainer>
              </SystemBarsProvider>
            </Kit>
          </KeyboardProvider>
        </SafeAreaProvider>
      </Provider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
