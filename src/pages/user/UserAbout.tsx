/*
 * Shows the app's icon, name and version, and opens the user agreement and the privacy policy in
 * the web view. The version line doubles as a hidden switch: its taps are counted in component
 * state, and from the seventh on the diagnostics panel is drawn below the list. A newly mounted
 * screen starts counting from zero again.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { AppBuildNumber, AppIcon, AppTitle, AppVersion, agreementUrl, privacyUrl } from '@/config/config';
import { tx } from '@/i18n/tx';
import { toasts } from '@/utils/toasts';
import { DiagnosticsPanel } from './about/DiagnosticsPanel';
import { CellList } from './menu/CellList';

export const screenProps = { options: standardOptions('关于我们') };

/** So many taps on the version open the diagnostics. */
const SECRET = 7;

export default function UserAbout() {
  const navigation = useAppNavigation();
  const [taps, setTaps] = useState(0);

  function tapVersion() {
    // Equality announces the mode just once: with six taps counted, 6 + 1 equals 7 and the toast
    // appears, while the next tap compares 8 with 7 and stays silent.
    if (taps + 1 === SECRET) toasts.info('诊断模式已打开');
    setTaps(taps + 1);
  }

  // Builds one row for CellList; the row's title is handed on as the web view's title too.
  const page = (icon: 'newspaper-outline' | 'Safety', title: string, url: string) => ({
    icon,
    title,
    onPress: () => navigation.navigate('webView', { title, url }),
  });

  return (
    <ScreenFrame dark title="关于我们" contentStyle={styles.content}>
      <View style={styles.head}>
        <Image source={AppIcon} style={styles.icon} />
        <Text style={styles.name}>{AppTitle}</Text>
        <Press repeats accessibilityRole="text" pressedStyle={null} onPress={tapVersion}>
          <Text style={styles.version}>{`${tx('版本')} ${AppVersion} (${AppBuildNumber})`}</Text>
        </Press>
      </View>
      <CellList
        data={[page('newspaper-outline', '用户协议', agreementUrl), page('Safety', '隐私政策', privacyUrl)]}
      />
      {taps >= SECRET && <DiagnosticsPanel />}
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, gap: 24 },
  head: { alignItems: 'center', gap: 8, paddingTop: 24 },
  icon: { width: 84, height: 84, marginBottom: 8, borderRadius: 20 },
  name: { color: colors.white, fontSize: 22, fontWeight: '600' },
  version: { paddingVertical: 6, color: colors.nightSecond, fontSize: 14 },
});
