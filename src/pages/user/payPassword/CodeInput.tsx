/*
 * Takes a numeric code through one real text input and shows it as a row of boxes. The boxes only
 * mirror the value and are hidden from screen readers, while the nearly transparent input over
 * them receives touches, typing and autofill. The value lives with the caller, who gets each
 * cleaned change back.
 */
import { useState } from 'react';
// biome-ignore lint/style/noRestrictedImports: it takes digits alone
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';

interface Props extends Pick<TextInputProps, 'autoComplete' | 'textContentType'> {
  label: string;
  /**
   * Sets how many boxes are drawn and where the input is cut off.
   */
  codeLength?: number;
  /** Shows that there is a digit, not which. */
  secure?: boolean;
  value: string;
  /**
   * Called on every change, not just when the code is complete, so the caller has to check the
   * length. Non-digits go first and the cut comes after: a pasted "12 34-5678" becomes "12345678"
   * and then, at length 6, "123456".
   */
  onFulfill: (digits: string) => void;
}

/** A code of digits, each in a box of its own. The field that takes them lies unseen over the boxes. */
export function CodeInput({ label, codeLength = 6, secure = false, value, onFulfill, ...field }: Props) {
  // Only colours the box that the next digit goes into. With "12" entered that is place 2, the
  // third box; once the code is full no box is marked.
  const [focused, setFocused] = useState(false);
  return (
    <View style={styles.area}>
      <Text style={styles.label}>{label}</Text>
      <View>
        <View aria-hidden style={styles.boxes}>
          {Array.from({ length: codeLength }, (_, place) => (
            <View
              key={place}
              style={[styles.box, place === value.length && (focused ? styles.next : styles.first)]}
            >
              <Text style={styles.digit}>{secure && value[place] ? '•' : (value[place] ?? '')}</Text>
            </View>
          ))}
        </View>
        <TextInput
          {...field}
          accessibilityLabel={tx(label)}
          value={value}
          onChangeText={text => onFulfill(text.replace(/\D/g, '').slice(0, codeLength))}
          onFocus={() => setFocused(true)}
          onBlur={() => setFocused(false)}
          keyboardType="number-pad"
          secureTextEntry={secure}
          caretHidden
          style={styles.field}
        />
      </View>
    </View>
  );
}

/**
 * The boxes share the width evenly up to 64 each, so a short code doesn't stretch them across a
 * wide screen.
 */
const styles = StyleSheet.create({
  area: { gap: 10 },
  label: { color: colors.nightSecond, fontSize: 14 },
  boxes: { flexDirection: 'row', gap: 8 },
  box: {
    flex: 1,
    maxWidth: 64,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 12,
    backgroundColor: colors.nightField,
  },
  first: { borderColor: 'rgba(255,255,255,0.25)' },
  next: { borderColor: colors.brand },
  digit: { color: colors.white, fontSize: 20, fontWeight: '600' },
  // iOS gives no touches to what is wholly transparent.
  field: { ...StyleSheet.absoluteFill, opacity: 0.02, color: 'transparent' },
});
