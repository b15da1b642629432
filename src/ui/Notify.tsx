/*
 * Draws a notice bar with an optional icon, a title and a content line. In "closable" mode only
 * the mark at the end can be pressed, and it hides the bar; in the others the whole bar is one
 * button.
 */
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { antdTheme } from '@/config/antdTheme';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';

interface NotifyProps {
  title?: ReactNode;
  children?: ReactNode;
  /** "closable" ends in a mark that closes the bar, "link" in one that says it leads somewhere. */
  mode?: 'closable' | 'link' | '';
  icon?: ReactNode;
  /** In place of the mark. */
  action?: ReactNode;
  /**
   * Called for a press on the mark in "closable" mode, and for a press anywhere on the bar
   * otherwise.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A notice bar with a title line and a content line. */
export function Notify({ title, children, mode = '', icon, action, onPress, style }: NotifyProps) {
  // Once closed, the bar stays away until it is mounted anew; other props do not bring it back.
  const [show, setShow] = useState(true);
  if (!show) return null;

  // `!!` turns a 0 into false, which draws nothing; a bare 0 would land in the View outside any
  // Text.
  const lines = (
    <>
      {icon && <View style={styles.icon}>{icon}</View>}
      <View style={[styles.lines, icon ? styles.left6 : styles.left15]}>
        <Text style={styles.title}>{title}</Text>
        {!!children && <Text style={styles.content}>{children}</Text>}
      </View>
    </>
  );
  if (mode === 'closable') {
    // The owner hears of it first: if `onPress` throws, the bar stays.
    const close = () => {
      onPress?.();
      setShow(false);
    };
    return (
      <View style={[styles.bar, style]}>
        {lines}
        <Press accessibilityLabel={tx('关闭')} hitSlop={10} onPress={close} style={styles.mark}>
          {action ?? <Text style={styles.close}>×</Text>}
        </Press>
      </View>
    );
  }
  // `action` shows here in "link" mode only; without a mode it is not drawn.
  return (
    <Press onPress={onPress} style={[styles.bar, style]}>
      {lines}
      {mode === 'link' && <View style={styles.mark}>{action ?? <Text style={styles.link}>∟</Text>}</View>}
    </Press>
  );
}

/**
 * The corner of ∟ lies at the lower left, so turning it by 225 degrees makes it point right.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: 10,
    backgroundColor: antdTheme.notice_bar_fill,
  },
  icon: { marginLeft: 15 },
  lines: { flex: 1, justifyContent: 'center', gap: 3 },
  left6: { marginLeft: 6 },
  left15: { marginLeft: 15 },
  title: { fontSize: 14, lineHeight: 18, fontWeight: '500', color: colors.text },
  content: { fontSize: 12, lineHeight: 16, color: '#8A6D3B' },
  mark: { paddingHorizontal: 15 },
  close: { fontSize: 20, lineHeight: 22, color: '#8A6D3B' },
  link: { fontSize: 14, color: '#8A6D3B', transform: [{ rotate: '225deg' }] },
});
