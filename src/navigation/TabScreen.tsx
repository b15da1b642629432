/*
 * Builds the bottom tabs from `tabs`, each in `InFront`, and hands the drawing of the bar to
 * `StoreTabBarItem`. Because the locale is the key of the outer view, a change of language mounts
 * all tabs anew with fresh texts.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/config/colors';
import { useLocale } from '@/i18n/LocaleProvider';
import { tx } from '@/i18n/tx';
import { Toast } from '@/ui';
import { releaseToasts, toastStyles } from '@/utils/toasts';
import { InFront } from './InFront';
import { prepareScreens } from './prepareScreens';
import { StoreTabBarItem } from './StoreTabBarItem';
import { tabs } from './tabs';

const Tabs = createBottomTabNavigator();

export function TabScreen() {
  const { locale } = useLocale();
  // Runs once per mount. The styles are set before `releaseToasts`, so whatever that call lets out
  // already finds them.
  useEffect(() => {
    Toast.config({ styles: toastStyles });
    releaseToasts();
  }, []);

  useEffect(prepareScreens, []);

  return (
    <View key={locale} style={styles.screen}>
      <Tabs.Navigator
        screenLayout={({ children }) => <InFront>{children}</InFront>}
        tabBar={props => <StoreTabBarItem {...props} />}
        screenOptions={{ headerShown: false, title: tx('首页') }}
      >
        {tabs.map(({ name, screen }) => (
          <Tabs.Screen key={name} name={name} component={screen.component} />
        ))}
      </Tabs.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.night } });
