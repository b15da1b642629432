/*
 * Builds the native stack: `HomeMain` with the tabs first, then one screen for each entry of
 * `routeTable`, whose values are spread as the screen's props. Every screen is wrapped in
 * `InFront`, and `stackRules` supplies the router. The locale is the navigator's key, so a change
 * of language mounts the navigator anew.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { standardOptions } from '@/components/screenOptions';
import { useLocale } from '@/i18n/LocaleProvider';
import { InFront } from './InFront';
import { routeTable } from './routeTable';
import { stackRules } from './stackRules';
import { TabScreen } from './TabScreen';

const Stack = createNativeStackNavigator();

/** The tabs, and above them every other screen. */
export function HomeStack() {
  const { locale } = useLocale();
  return (
    <Stack.Navigator
      key={locale}
      UNSTABLE_router={stackRules}
      screenLayout={({ children }) => <InFront>{children}</InFront>}
      screenOptions={{ headerShown: false, statusBarStyle: 'light' }}
    >
      <Stack.Screen
        name="HomeMain"
        component={TabScreen}
        options={{ ...standardOptions(), gestureEnabled: false }}
      />
      {Object.entries(routeTable).map(([name, screen]) => (
        <Stack.Screen key={`_${name}`} name={name} {...screen} />
      ))}
    </Stack.Navigator>
  );
}
