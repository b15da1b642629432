/*
 * Nests the providers that the navigation needs and starts the bundle update once the first update
 * check is done. The locale picks the texts of the UI kit, and every locale other than `en-US`
 * gets the Chinese ones. `AppUpdateGate` reports through `updateBundle`, which starts the updater
 * only when no new app is required. `MusicRuntime` and the navigation are siblings inside
 * `FloatPlayerProvider`, so the music part is not tied to any one screen.
 */
import { colors } from '@/config/colors';
import '@/i18n/runtimeTexts';
import en from '@ant-design/react-native/es/locale-provider/en_US';
import zh from '@ant-design/react-native/es/locale-provider/zh_CN';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { KeyboardProvider } from 'react-native-keyboard-controller';
import { AppUpdateGate } from '@/appUpdate/AppUpdateGate';
import { startHotUpdaterAfterConsent } from '@/appUpdate/hotUpdater';
import { SystemBarsProvider } from '@/components/header/SystemBarsProvider';
import { antdTheme } from '@/config/antdTheme';
import { wrapAppWithSentry } from '@/diagnostics/crashReports';
import { useLocale } from '@/i18n/LocaleProvider';
import { FloatPlayerProvider } from '@/music/FloatPlayerProvider';
import { MusicRuntime } from '@/music/MusicRuntime';
import '@/theme/appTheme';
import { Ground, Provider as Kit } from '@/ui';
import { BusinessNavigation } from './BusinessNavigation';

/**
 * Wrapped once, outside the component. Wrapping during a render would make a new component type
 * each time, and React would then unmount the whole navigation and lose its state.
 */
const WatchedNavigation = wrapAppWithSentry(BusinessNavigation);

/** A member who must install a new app first gets no new scripts for this one. */
const updateBundle = (updateRequired: boolean) => void (updateRequired || startHotUpdaterAfterConsent());

/** All that runs once the member has consented. */
export default function Business() {
  const { locale } = useLocale();
  return (
    <GestureHandlerRootView style={styles.root}>
      <KeyboardProvider>
        <Kit theme={antdTheme} locale={locale === 'en-US' ? en : zh}>
          <SystemBarsProvider>
            <Ground>
              <AppUpdateGate onInitialCheckSettled={updateBundle}>
                <FloatPlayerProvider>
                  <MusicRuntime />
                  <WatchedNavigation />
                </FloatPlayerProvider>
              </AppUpdateGate>
            </Ground>
          </SystemBarsProvider>
        </Kit>
      </KeyboardProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ root: { flex: 1, backgroundColor: colors.night } });
