/*
 * Shows the build, device and crash details of the installed app and offers four actions on them:
 * copy, submit as an advice entry, clear, and an analytics test. Each button hands its action and
 * its failure text to one shared runner, which counts what is under way and turns a rejection into
 * a toast. That count and the loading of the native details together drive the spinner in the
 * head. Clearing reloads the native details, so the crash line follows what is left.
 */
import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { SmallButton } from '@/components/SmallButton';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { useWriteEach } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { AppBuildNumber, AppVersion, cardBackgroundColor } from '@/config/config';
import { reportUmengSmokeTest } from '@/diagnostics/analytics';
import {
  buildDiagnosticsText,
  clearDiagnostics,
  copyDiagnosticsText,
  getNativeDiagnostics,
} from '@/diagnostics/report';
import { userAdviceService } from '@/services/userAdvice';
import { useStore } from '@/store/hooks';
import { success } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';

/** By this the staff tell a diagnosis from advice. */
const zhMark = '[隐藏诊断]';

/** What support asks a member for. */
export function DiagnosticsPanel() {
  const member = useStore(state => state.user.self);
  const native = useLoad(async () => success(await getNativeDiagnostics()));
  // A count rather than a flag: with two actions under way, the first to end takes it from 2 to 1
  // and the spinner stays.
  const [running, setRunning] = useState(0);

  async function copy() {
    await copyDiagnosticsText(member);
    toasts.info('诊断信息已复制');
  }
  async function submit() {
    // The mark goes on a line of its own before the report, so the entry can be told apart by its
    // beginning. The phone fields are joined with ||, so an empty one is passed over like a
    // missing one.
    const reply = await userAdviceService.add({
      content: `${zhMark}\n${await buildDiagnosticsText(member)}`,
      images: [],
      mobile: member.phone || member.mobile_phone || member.mobile || '',
    });
    // Both 0 and 1 count as success. Any other code shows the reply's own message; the runner's
    // failure text is for a rejected call only.
    if (reply.code === 0 || reply.code === 1) toasts.success('诊断信息已提交');
    else toasts.fail(reply.msg || '提交失败');
  }
  async function clear() {
    await clearDiagnostics();
    // Has to wait for the clearing, or the old crash record could be read again and stay on the
    // panel.
    await native.reload();
    toasts.info('诊断记录已清除');
  }
  async function testAnalytics() {
    const report = await buildDiagnosticsText(member);
    const told = await reportUmengSmokeTest(`[友盟测试]\n${new Date().toISOString()}\n${report}`);
    // A falsy result is told apart from a rejection: it means that the analytics was not
    // initialised, and it doesn't reach the runner's catch.
    if (told) toasts.success('友盟测试已上报');
    else toasts.fail('友盟未初始化');
  }
  const actions = [
    { label: '复制诊断', main: true, act: copy, failed: '复制失败' },
    { label: '提交诊断', main: true, act: submit, failed: '提交失败' },
    { label: '清除记录', act: clear, failed: '清除失败' },
    { label: '友盟测试', act: testAnalytics, failed: '友盟测试失败' },
  ];
  // The catch settles a rejected action, so the count goes down after a failure as well. Without
  // it the spinner would keep turning.
  const run = useWriteEach(async (_index, act: () => Promise<unknown>, failed: string) => {
    setRunning(now => now + 1);
    await act().catch(() => toasts.fail(failed));
    setRunning(now => now - 1);
  });

  // Until the details have loaded, an empty object lets every line fall back to the app's own
  // version, a dash or a blank.
  const info = native.value ?? {};
  // A record of either kind is enough, native or JavaScript; only its presence is shown, the text
  // goes into the report.
  const crashed = Boolean(info.lastNativeCrash || info.lastJsError);
  const lines = [
    ['原生版本: ', `${info.versionName || AppVersion} (${info.versionCode || AppBuildNumber})`],
    ['构建时间: ', info.buildTime || '-'],
    ['设备: ', `${info.manufacturer ?? ''} ${info.model ?? ''}`],
    ['Android: ', `${info.androidRelease || '-'} / SDK ${info.androidSdk || '-'}`],
  ];

  return (
    <View style={styles.panel}>
      <View style={styles.head}>
        <Text accessibilityRole="header" style={styles.title}>
          诊断信息
        </Text>
        {(running > 0 || native.loading) && <ActivityIndicator size="small" color={colors.white} />}
      </View>
      {lines.map(([label, value]) => (
        <Text key={label} style={styles.line}>
          {label}
          {value}
        </Text>
      ))}
      <Text style={[styles.line, crashed && styles.warning]}>{`上次崩溃: ${crashed ? '有记录' : '无'}`}</Text>
      <View style={styles.actions}>
        {actions.map(({ label, main, act, failed }, index) => (
          <SmallButton
            key={label}
            large
            kind={main ? 'brand' : 'soft'}
            label={label}
            onPress={() => void run(index, act, failed)}
          />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: cardBackgroundColor },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 4 },
  title: { color: colors.white, fontSize: 16, fontWeight: '600' },
  line: { color: colors.nightSecond, fontSize: 13, lineHeight: 19 },
  warning: { color: colors.error },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 8 },
});
