/*
 * Draws a stack of a light and a dark screen under the provider and reads what the focused header
 * asked for from the page's theme-color tag. Focus moves by the navigation ref or by pressing the
 * back arrow, and the stack's index tells how many screens were left.
 */
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from 'react';
import { draw } from '@/testing/draw';
import { NavHeader } from './NavHeader';
import { SystemBarsProvider } from './SystemBarsProvider';

type Screens = { Light: undefined; Dark: undefined };
const Stack = createNativeStackNavigator<Screens>();

function start() {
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
  return { navigation, screen };
}

test('the bar takes the colour of the focused screen, also after going back', async () => {
  const { navigation, screen } = start();
  // Read anew at each call, since the tag changes with the focus.
  const color = () => document.querySelector<HTMLMetaElement>('meta[name=theme-color]')?.content;
  expect(color()).toBe('#FFFFFF');
  await act(async () => navigation.navigate('Dark'));
  expect(color()).toBe('#0D0A0E');
  await screen.press('返回');
  expect(color()).toBe('#FFFFFF');
});

test('two quick taps on the arrow go back once', async () => {
  const { navigation } = start();
  // One tap must leave screens to go back to, so three pushes put the index at 3; a push adds a
  // screen even when the same one is on top.
  await act(async () => {
    for (let count = 0; count < 3; count++) navigation.dispatch(StackActions.push('Dark'));
  });
  const tap = () =>
    act(async () => [...document.querySelectorAll<HTMLElement>('[aria-label=返回]')].at(-1)?.click());
  // With the clock held still both taps fall in the same moment, and only one counts: 3 becomes 2.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
  await tap();
  await tap();
  expect(navigation.getState()?.index).toBe(2);
  // Date.now still gives the held time here, so this is exactly one second after the two taps.
  clock.mockReturnValue(Date.now() + 1000);
  await tap();
  expect(navigation.getState()?.index).toBe(1);
  clock.mockRestore();
});
