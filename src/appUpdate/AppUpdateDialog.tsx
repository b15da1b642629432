import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/Text';
import { antdTheme } from '@/config/antdTheme';
import { tx } from '@/i18n/tx';
import { Button, Modal, Progress } from '@/ui';
import { formatBytes, percentage } from './figures';
import type { UpdateActions } from './memberActions';
import type { VisibleUpdate } from './state';

interface Props {
  state: VisibleUpdate;
  actions: UpdateActions;
}

export default function AppUpdateDialog({ state, actions }: Props) {
  const { width } = useWindowDimensions();
  const { manifest, required, type } = state;
  const size = formatBytes(manifest.delivery);
  const title = tx(required ? '需要更新后继续使用' : '发现新版本');
  // Whatever the answer, the way back ends here: it never leaves the app from under the dialog.
  const onRequestClose = () => {
    if (!required && type !== 'VERIFYING') actions.onDismiss();
  };

  return (
    <Modal
      visible
      role="alertdialog"
      onRequestClose={onRequestClose}
      style={{ width: Math.min(width - 40, 400) }}
      title={title}
    >
      <View style={styles.body}>
        <Text style={styles.version}>
          {`${tx('新版本')} ${manifest.release.versionName}${size && ` · ${size}`}`}
        </Text>
        <ScrollView style={styles.notes} showsVerticalScrollIndicator={false}>
          {manifest.description.map((note, index) => (
            <Text key={index} style={styles.note}>{`• ${tx(note)}`}</Text>
          ))}
        </ScrollView>
        <StatusLine state={state} />
        <Actions state={state} actions={actions} />
      </View>
    </Modal>
  );
}

const STATUS: Partial<Record<VisibleUpdate['type'], string>> = {
  VERIFYING: '正在安全校验安装包…',
  WAITING_FOR_PERMISSION: '请允许本应用安装更新，授权后返回继续安装。',
  READY_TO_INSTALL: '安装包已通过安全校验，请继续完成系统安装。',
};

function StatusLine({ state }: { state: VisibleUpdate }) {
  if (state.type === 'DOWNLOADING') {
    const progress = percentage(state);
    return (
      <View style={styles.progress}>
        <Text style={styles.status} accessibilityLiveRegion="polite">
          {state.paused ? '下载已暂停，网络恢复后会继续' : `${tx('正在更新')} ${Math.round(progress)}%`}
        </Text>
        <Progress percent={progress} position="normal" />
      </View>
    );
  }
  if (state.type === 'FAILED') {
    return (
      <Text style={[styles.status, styles.failure]} role="alert">
        {state.message}
        {state.code && `\n${tx('错误代码：{{code}}', { code: state.code })}`}
      </Text>
    );
  }
  const text = STATUS[state.type];
  return text ? <Text style={styles.status}>{text}</Text> : null;
}

interface Choice {
  text: string;
  onPress: () => void;
  primary?: boolean;
}

/** The buttons of a state. Only an optional update can be put off. */
function choicesOf({ type, required }: VisibleUpdate, actions: UpdateActions): Choice[] {
  const later = (text: string, onPress = actions.onDismiss) => (required ? [] : [{ text, onPress }]);
  const primary = (text: string, onPress: () => void) => ({ text, onPress, primary: true });
  switch (type) {
    case 'AVAILABLE':
      return [...later('稍后更新'), primary('立即更新', actions.onUpdate)];
    case 'DOWNLOADING':
      return later('取消下载', actions.onCancelDownload);
    case 'VERIFYING':
      return [];
    case 'WAITING_FOR_PERMISSION':
      return [primary('去授权', actions.onOpenPermissionSettings)];
    case 'READY_TO_INSTALL':
      return [...later('稍后安装'), primary('继续安装', actions.onInstall)];
    case 'FAILED':
      return [...later('稍后再试'), primary('重新尝试', actions.onRetry)];
  }
}

function Actions({ state, actions }: Props) {
  const { type, manifest } = state;
  const inBrowser = manifest.delivery.type === 'direct_apk' && type !== 'DOWNLOADING' && type !== 'VERIFYING';
  const browser = { text: '浏览器下载安装包', onPress: actions.onBrowserDownload };
  const rows = [choicesOf(state, actions), inBrowser ? [browser] : []].filter(row => row.length > 0);
  return rows.map((row, index) => (
    <View key={index} style={styles.row}>
      {row.map(({ text, onPress, primary }: Choice) => (
        <View key={text} style={styles.button}>
          <Button
            style={styles.middle}
            styles={middleText}
            type={primary ? 'primary' : undefined}
            onPress={onPress}
            accessibilityLabel={tx(text)}
          >
            {tx(text)}
          </Button>
        </View>
      ))}
    </View>
  ));
}

const styles = StyleSheet.create({
  body: { gap: 12, paddingTop: 4, paddingBottom: 8 },
  version: { textAlign: 'center', fontSize: 14, color: antdTheme.color_text_caption },
  notes: { maxHeight: 180, flexGrow: 0 },
  note: { fontSize: 14, lineHeight: 22, color: antdTheme.color_text_paragraph },
  progress: { gap: 8 },
  status: { fontSize: 13, lineHeight: 19, textAlign: 'center', color: antdTheme.color_text_paragraph },
  failure: { color: antdTheme.brand_error },
  row: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
  middle: { height: 42 },
});

const middleText = { largeRawText: { fontSize: 15 } };
