/*
 * Holds the navigation container and one ref to it, which serves three users: the container
 * itself, the global `appNavigation` and the crash reports. Each change of state leaves a
 * breadcrumb with the name of the route in front.
 */
import { createNavigationContainerRef, DefaultTheme, NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { LogBox } from 'react-native';
import type { AppRoutes } from '@/components/navigation';
import { colors } from '@/config/colors';
import {
  createRouteBreadcrumb,
  markSentryAppLoaded,
  registerSentryNavigationContainer,
} from '@/diagnostics/crashReports';
import { addDiagnosticBreadcrumb } from '@/diagnostics/diagnostics';
import { HomeStack } from './HomeStack';

const navigation = createNavigationContainerRef<AppRoutes>();

declare global {
  /** Opens screens by route name from outside the tree. */
  var appNavigation: typeof navigation | undefined;
}
global.appNavigation = navigation;

// Screens hand callbacks to those they open. That would only matter if the open screens were stored.
LogBox.ignoreLogs(['Non-serializable values']);

const theme = { ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.night } };

/**
 * Before the container has a state there is no current route, so the name is undefined and nothing
 * is recorded.
 */
function recordCurrentRoute() {
  const name = navigation.getCurrentRoute()?.name;
  if (name) addDiagnosticBreadcrumb(createRouteBreadcrumb(name));
}

/** All screens. */
export function BusinessNavigation() {
  useEffect(markSentryAppLoaded, []);
  return (
    <NavigationContainer
      ref={navigation}
      theme={theme}
      documentTitle={{ enabled: false }}
      onReady={() => {
        // Registered before the first breadcrumb is made. The first route has to be recorded here,
        // since `onStateChange` does not fire for the initial state.
        registerSentryNavigationContainer(navigation);
        recordCurrentRoute();
      }}
      onStateChange={recordCurrentRoute}
    >
      <HomeStack />
    </NavigationContainer>
  );
}
