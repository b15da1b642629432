import { use } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { FieldInput } from '@/components/fieldInput';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { txOptional } from '@/i18n/tx';
import { lookStyles, useLook } from '@/theme/look';
import type { useTalk } from './useTalk';

type Props = ReturnType<typeof useTalk>['bar'] & { label?: string };

/** Where the member writes a comment. It keeps the text until it has been taken. */
export function SendBar({ text, setText, sending, send, label = '发送', placeholder, ...focus }: Props) {
  const styles = useStyles();
  const { muted } = useLook();
  const Input = use(FieldInput);
  return (
    <View style={fixed.bar}>
      <Input
        multiline
        rows={ROWS}
        accessibilityLabel={txOptional(placeholder)}
        placeholder={txOptional(placeholder)}
        placeholderTextColor={muted}
        underlineColorAndroid="transparent"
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

const fixed = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
  send: { minWidth: 52, height: 44, alignItems: 'center', justifyContent: 'center' },
  sending: { opacity: 0.5 },
});

const useStyles = lookStyles(look => ({
  label: { color: look.link, fontSize: 15, fontWeight: '600' },
  input: {
    flex: 1,
    minHeight: 44,
    maxHeight: 112,
    paddingHorizontal: 16,
    paddingTop: 12,
    paddingBottom: 12,
    borderRadius: 22,
    color: look.ink,
    backgroundColor: look.soft,
    fontSize: 15,
    lineHeight: 20,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
}));
