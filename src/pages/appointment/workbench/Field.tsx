// biome-ignore lint/style/noRestrictedImports: the workbench has no sheets
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { Text } from '@/components/Text';
import { BODY, INK, MUTED, SOFT } from '../shared/ui/colors';

/**
 * The other props go to the TextInput as they are, so a caller can set the keyboard or multiline
 * without changes here.
 */
interface Props extends TextInputProps {
  label?: string;
  /** Says what is wrong with the text. */
  fault?: string | false;
}

/**
 * Without a label the placeholder names the input for screen readers. The spread comes after these
 * defaults, so a caller's own values win, while style is taken out and merged last.
 */
export const Field = ({ label, fault, style, ...input }: Props) => (
  <View style={styles.field}>
    {label && <Text style={styles.label}>{label}</Text>}
    <TextInput
      accessibilityLabel={label ?? input.placeholder}
      placeholderTextColor={MUTED}
      {...input}
      style={[styles.input, Boolean(fault) && styles.faulty, style]}
    />
    {Boolean(fault) && (
      <Text role="alert" style={styles.fault}>
        {fault}
      </Text>
    )}
  </View>
);

/**
 * The border is there from the start in the colour of the background. A fault then changes only
 * its colour, and the input doesn't shift.
 */
const styles = StyleSheet.create({
  field: { gap: 6 },
  label: { color: BODY, fontSize: 13, lineHeight: 18 },
  input: {
    minHeight: 46,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: SOFT,
    borderRadius: 12,
    color: INK,
    fontSize: 16,
    backgroundColor: SOFT,
  },
  faulty: { borderColor: '#DC2626' },
  fault: { color: '#DC2626', fontSize: 13, lineHeight: 18 },
});
