/*
 * Shows a modal dialog that switches between the agreement and a notice for those who declined.
 * Both views share one error text, which `agree` and `open` set and clear. The dialog never closes
 * itself: it reports the choice through `onAgree`, and the parent hides or unmounts it. Declining
 * only changes the view, from which the member can read the privacy policy or return to the
 * question.
 */
import { type ReactNode, useState } from 'react';
import { Modal, ScrollView, StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { agreementUrl, privacyUrl } from '@/config/config';
import { tx } from '@/i18n/tx';
import { openUrl } from '@/platform/openUrl';

interface Props {
  /**
   * Goes straight to the modal; nothing in here changes it, even after a successful `onAgree`.
   */
  visible: boolean;
  /** Tells whether the consent could be stored. */
  onAgree: () => Promise<boolean>;
}

/** Asks for consent; there is no way around it. */
export function PrivacyAgreement({ visible, onAgree }: Props) {
  // Also set by `onRequestClose`, so the back button on Android leads to the declined view instead
  // of closing the dialog. Pressing it again there changes nothing.
  const [declined, setDeclined] = useState(false);
  const [saving, setSaving] = useState(false);
  const [error, setError] = useState('');

  // Runs in a fixed order: lock, clear the old error, wait for the parent's answer, show an error
  // if it was false, unlock. After true, the dialog simply waits for the parent to take it away.
  async function agree() {
    // The button stays pressable and only changes its text while saving, so later presses are
    // dropped here.
    if (saving) return;
    setSaving(true);
    setError('');
    const stored = await onAgree();
    if (!stored) setError('未能保存您的选择，请重试');
    setSaving(false);
  }

  // Opens a link and turns a rejection into a text in the dialog. Since the failure is caught
  // here, the press handlers can call this without awaiting it.
  async function open(url: string) {
    try {
      await openUrl(url);
      // Cleared only after success, so an earlier message stays in place until a link has really
      // opened.
      setError('');
    } catch {
      setError('暂时无法打开，请稍后重试');
    }
  }

  // A nested `Text` rather than a button, so that the link flows and wraps within the sentence
  // around it.
  const link = (text: string, url: string) => (
    <Text accessibilityRole="link" style={styles.link} onPress={() => open(url)}>
      {text}
    </Text>
  );

  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="none"
      visible={visible}
      onRequestClose={() => setDeclined(true)}
    >
      <View style={styles.mask}>
        {/* Takes the focus that a browser gives to a dialog's first control. */}
        <View tabIndex={-1} style={styles.card}>
          {declined ? (
            <Body key="declined" title="暂未同意" error={error}>
              {tx(
                '在您同意前，我们不会启动账号恢复、业务请求、统计分析或诊断上报。您可以先查看隐私政策，再重新选择。',
              )}
            </Body>
          ) : (
            <Body key="agreement" title="用户协议与隐私政策" error={error}>
              {tx('感谢您选择Orvelle。开始使用前，请阅读并了解')}
              {link('《隐私政策》', privacyUrl)}
              {tx('和')}
              {link('《用户协议》', agreementUrl)}
              {tx(
                '。其中说明了我们如何提供服务，以及如何收集、使用、保存和保护您的个人信息。点击“同意并继续”表示您已阅读并同意以上内容。',
              )}
            </Body>
          )}
          {declined ? (
            <View style={styles.footer}>
              <Choice text="查看隐私政策" onPress={() => open(privacyUrl)} />
              <View style={styles.divider} />
              <Choice primary text="重新了解并选择" onPress={() => setDeclined(false)} />
            </View>
          ) : (
            <View style={styles.footer}>
              <Choice text="暂不同意" onPress={() => setDeclined(true)} />
              <View style={styles.divider} />
              <Choice primary text={saving ? '保存中...' : '同意并继续'} onPress={agree} />
            </View>
          )}
        </View>
      </View>
    </Modal>
  );
}

/**
 * The two uses carry different keys, so switching views mounts a new scroll view that starts at
 * the top. The height is fixed by the style, and longer text scrolls while the footer stays in
 * place.
 */
const Body = ({ title, error, children }: { title: string; error: string; children: ReactNode }) => (
  <ScrollView style={styles.scroll} contentContainerStyle={styles.body}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.text}>{children}</Text>
    {error !== '' && (
      <Text role="alert" style={styles.error}>
        {error}
      </Text>
    )}
  </ScrollView>
);

const Choice = ({ text, primary, onPress }: { text: string; primary?: boolean; onPress: () => void }) => (
  <Press onPress={onPress} style={styles.choice}>
    <Text style={[styles.choiceText, primary && styles.primary]}>{text}</Text>
  </Press>
);

/**
 * Shared by links, errors and the primary choice, so that changing it here recolours all three.
 */
const brand = '#B21F36';

const styles = StyleSheet.create({
  mask: { flex: 1, justifyContent: 'center', backgroundColor: colors.mask },
  card: {
    marginHorizontal: 30,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.white,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  scroll: { height: 300, flexGrow: 0 },
  body: { flexGrow: 1, justifyContent: 'center', padding: 15 },
  title: { marginBottom: 18, color: '#000', fontSize: 18, fontWeight: '800', textAlign: 'center' },
  text: { color: colors.text, fontSize: 14, lineHeight: 20 },
  link: { color: brand },
  error: { marginTop: 12, color: brand, fontSize: 13, lineHeight: 18 },
  footer: {
    minHeight: 68,
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.off,
  },
  divider: { width: StyleSheet.hairlineWidth, height: 20, backgroundColor: colors.off },
  choice: { flex: 1, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
  choiceText: { color: '#555', fontSize: 15, fontWeight: '500' },
  primary: { color: brand },
});
