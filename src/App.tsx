import { StyleSheet, View } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import type { Store } from 'redux';
import { colors } from '@/config/colors';
import { LocaleProvider, useLocale } from '@/i18n/LocaleProvider';
import { Screens } from '@/navigation/Screens';
import { ensureAppStore } from '@/store/appStore';

const store = ensureAppStore();

export default function App() {
  return (
    <LocaleProvider>
      <AppProviders />
    </LocaleProvider>
  );
}

function AppProviders() {
  const { locale } = useLocale();
  return (
    <Provider store={store as unknown as Store}>
      <SafeAreaProvider style={styles.root} initialMetrics={initialWindowMetrics}>
        {/* Another language draws everything anew. */}
        <View key={locale} style={styles.root}>
          <Screens />
        </View>
      </SafeAreaProvider>
    </Provider>
  );
}

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: colors.night } });
