import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazyScreen } from './lazyScreen';
import { modalList, routeTable } from './routeTable';

const Tabs = createBottomTabNavigator();
const Stack = createNativeStackNavigator();

const tabs = {
  Home: lazyScreen(() => import('@/pages/page/HomeScreen')),
  Music: lazyScreen(() => import('@/pages/page/MusicTabScreen')),
  Checkin: lazyScreen(() => import('@/pages/appointment/AppointmentIndex')),
  Article: lazyScreen(() => import('@/pages/article/ArticleTabScreen')),
  User: lazyScreen(() => import('@/pages/user/UserIndex')),
};

function TabScreen() {
  return (
    <Tabs.Navigator screenOptions={{ headerShown: false }}>
      {Object.entries(tabs).map(([name, screen]) => (
        <Tabs.Screen key={name} name={name} component={screen} />
      ))}
    </Tabs.Navigator>
  );
}

export function HomeStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Group>
        <Stack.Screen name="HomeMain" component={TabScreen} />
        {Object.entries(routeTable).map(([name, screen]) => (
          <Stack.Screen key={name} name={name} component={screen} />
        ))}
      </Stack.Group>
      <Stack.Group screenOptions={{ presentation: 'transparentModal' }}>
        {Object.entries(modalList).map(([name, screen]) => (
          <Stack.Screen key={name} name={name} component={screen} />
        ))}
      </Stack.Group>
    </Stack.Navigator>
  );
}
