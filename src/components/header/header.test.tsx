import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from 'react';
import { draw } from '@/testing/draw';
import { NavHeader } from './NavHeader';
import { SystemBarsProvider } from './SystemBarsProvider';

type Screens = { Light: undefined; Dark: undefined };
const Stack = createNativeStackNavigator<Screens>();

test('the bar takes the colour of the focused screen, also after going back', async () => {
  const navigation = createNavigationContainerRef<Screens>();
  const screen = draw(
    <SystemBarsProvider>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Light">{() => <NavHeader title="收货地址" />}</Stack.Screen>
          <Stack.Screen name="Dark">{() => <NavHeader title="音乐" left dark />}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </SystemBarsProvider>,
  );
  const color = () => document.querySelector<HTMLMetaElement>('meta[name=theme-color]')?.content;
  expect(color()).toBe('#FFFFFF');
  await act(async () => navigation.navigate('Dark'));
  expect(color()).toBe('#0D0A0E');
  await screen.press('返回');
  expect(color()).toBe('#FFFFFF');
});
