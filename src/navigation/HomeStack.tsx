import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { standardOptions } from '@/components/screenOptions';
import { useLocale } from '@/i18n/LocaleProvider';
import { modalList, routeTable } from './routeTable';
import { stackRules } from './stackRules';
import { TabScreen } from './TabScreen';

const Stack = createNativeStackNavigator();

const screens = (table: typeof routeTable | typeof modalList) =>
  Object.entries(table).map(([name, screen]) => <Stack.Screen key={`_${name}`} name={name} {...screen} />);

/** The tabs, and above them every other screen. */
export function HomeStack() {
  const { locale } = useLocale();
  return (
    <Stack.Navigator key={locale} UNSTABLE_router={stackRules} screenOptions={{ headerShown: false }}>
      <Stack.Group>
        <Stack.Screen
          name="HomeMain"
          component={TabScreen}
          options={{ ...standardOptions(), gestureEnabled: false }}
        />
        {screens(routeTable)}
      </Stack.Group>
      <Stack.Group screenOptions={{ presentation: 'transparentModal' }}>{screens(modalList)}</Stack.Group>
    </Stack.Navigator>
  );
}
