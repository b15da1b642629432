/*
 * Lets the user pick one of several options through a single call, with no component to place in
 * the caller. On iOS the kit's own sheet does it; elsewhere a `Sheet` is added to the portal,
 * answers through the callback and is removed once it has slid away.
 */
import KitActionSheet from '@ant-design/react-native/es/action-sheet';
import Portal from '@ant-design/react-native/es/portal';
import { useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { antdTheme } from '@/config/antdTheme';
import { Modal } from './Modal';

interface Config {
  title?: string;
  message?: string;
  /**
   * Each text is also the React key of its row, so the options have to differ from one another.
   */
  options: string[];
  /**
   * A position in `options`. That row is set apart by a thick line, and its index is also the
   * answer when the sheet is closed without a choice.
   */
  cancelButtonIndex?: number;
  destructiveButtonIndex?: number;
}

type Answer = (index: number) => void;

function Sheet({ config, onAnswer }: { config: Config; onAnswer: Answer }) {
  const { title, message, options, cancelButtonIndex, destructiveButtonIndex } = config;
  const [open, setOpen] = useState(true);
  const answer = (index: number) => {
    // A press that arrives while the sheet is sliding away must not answer a second time.
    if (!open) return;
    // Only hides the sheet: it stays mounted, so that the Modal can play its way out.
    setOpen(false);
    onAnswer(index);
  };
  return (
    <Modal popup visible={open} label={title} maskClosable onClose={() => answer(cancelButtonIndex ?? -1)}>
      {title && <Text style={styles.title}>{title}</Text>}
      {message && <Text style={styles.message}>{message}</Text>}
      {options.map((option, index) => (
        <View key={option} style={index === cancelButtonIndex && styles.apart}>
          <Press onPress={() => answer(index)} style={styles.option} pressedStyle={styles.pressed}>
            <Text
              numberOfLines={2}
              style={[styles.text, index === destructiveButtonIndex && styles.destructive]}
            >
              {option}
            </Text>
          </Press>
        </View>
      ))}
    </Modal>
  );
}

export const ActionSheet = {
  /** Tells, once, which option was chosen; the cancelling one, or -1, when the sheet was only closed. */
  showActionSheetWithOptions(config: Config, callback: Answer): void {
    if (Platform.OS === 'ios') {
      KitActionSheet.showActionSheetWithOptions(config, callback);
      return;
    }
    // `key` is read inside the callback only after a press, when `Portal.add` has long returned
    // it. The 500 ms before removal outlast the 250 ms that the Modal takes to slide away.
    const key = Portal.add(
      <Sheet
        config={config}
        onAnswer={index => {
          callback(index);
          // It has yet to slide away.
          setTimeout(() => Portal.remove(key), 500);
        }}
      />,
    );
  },
};

const styles = StyleSheet.create({
  title: { marginVertical: 15, marginHorizontal: 15, fontWeight: '500', textAlign: 'center' },
  message: { marginBottom: 15, marginHorizontal: 15, textAlign: 'center' },
  apart: { borderTopWidth: 9, borderTopColor: antdTheme.fill_grey },
  option: {
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: 1,
    borderTopColor: antdTheme.border_color_base,
  },
  pressed: { backgroundColor: antdTheme.fill_tap },
  text: { marginHorizontal: 15, fontSize: 14, textAlign: 'center' },
  destructive: { fontSize: 18, color: antdTheme.brand_error },
});
