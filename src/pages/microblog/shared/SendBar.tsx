/*
 * Draws the comment field and its send button from the `bar` that `useTalk` returns, and keeps no
 * text of its own. Typing goes back through `setText`, and a press runs `send`, which itself
 * checks the login and turns away blank text.
 */
import { Platform, StyleSheet, View } from 'react-native';
import { TextBox } from '@/components/form/TextBox';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { lookStyles } from '@/theme/look';
import type { useTalk } from './useTalk';

/**
 * Derived from `useTalk`, so a value newly added to its `bar` falls into `...focus` and reaches
 * the TextBox, unless it is taken out by name below.
 */
type Props = ReturnType<typeof useTalk>['bar'] & { label?: string };

/** Where the member writes a comment. It keeps the text until it has been taken. */
export function SendBar({ text, setText, sending, send, label = '发送', placeholder, ...focus }: Props) {
  const styles = useStyles();
  return (
    <View style={fixed.bar}>
      <TextBox
        multiline
        rows={ROWS}
        placeholder={placeholder}
        value={text}
        onChangeText={setText}
        {...focus}
        style={styles.input}
      />
      <Press aria-busy={sending} onPress={() => void send()} style={fixed.send}>
        <Text style={[styles.label, sending && fixed.sending]}>{label}</Text>
      </Press>
    </View>
  );
}

// A browser's field has two, and does not grow; the phones' grow from one.
const ROWS = Platform.OS === 'web' ? 1 : undefined;

/**
 * With `flex-end` the button stays at the bottom while the field beside it grows from 44 to 112.
 */
const fixed = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  send: { minWidth: 52, height: 44, alignItems: 'center', justifyContent: 'center' },
  sending: { opacity: 0.5 },
});

const useStyles = lookStyles(look => ({
  label: { color: look.link, fontSize: 15, fontWeight: '600' },
  input: {
    minHeight: 44,
    maxHeight: 112,
    marginVertical: 0,
    paddingHorizontal: 16,
    borderRadius: 22,
    backgroundColor: look.soft,
    fontSize: 15,
  },
}));
