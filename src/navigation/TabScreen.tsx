import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLocale } from '@/i18n/LocaleProvider';
import { tx } from '@/i18n/tx';
import { Toast } from '@/ui/Toast';
import { releaseToasts, toastStyles } from '@/utils/alert';
import { StoreTabBarItem } from './StoreTabBarItem';
import { tabs } from './tabs';

const Tabs = createBottomTabNavigator();

export function TabScreen() {
  const { locale } = useLocale();
  useEffect(() => {
    Toast.config({ styles: toastStyles });
    releaseToasts();
  }, []);

  return (
    <View key={locale} style={styles.screen}>
      <Tabs.Navigator
        tabBar={props => <StoreTabBarItem {...props} />}
        screenOptions={{ headerShown: false, title: tx('首页') }}
      >
        {tabs.map(({ name, component }) => (
          <Tabs.Screen key={name} name={name} component={component} />
        ))}
      </Tabs.Navigator>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#0E0B11' } });
