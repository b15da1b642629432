import { ActivityIndicator, StyleSheet } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { AntTheme } from '@/theme/tokens';

interface SubmitButtonProps {
  label: string;
  busy: boolean;
  /** Read in place of the label while busy. */
  busyLabel?: string;
  onPress: () => void;
}

/** The main button of an account form; it takes no presses while its request runs. */
export const SubmitButton = ({ label, busy, busyLabel = label, onPress }: SubmitButtonProps) => (
  <Press
    aria-busy={busy}
    disabled={busy}
    onPress={onPress}
    style={[styles.button, busy && styles.busy]}
    pressedStyle={styles.pressed}
  >
    {busy && <ActivityIndicator size="small" color="#FFFFFF" />}
    <Text style={styles.label}>{busy ? busyLabel : label}</Text>
  </Press>
);

const styles = StyleSheet.create({
  button: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    borderRadius: 25,
    userSelect: 'none',
    backgroundColor: AntTheme.brand_primary,
  },
  pressed: { backgroundColor: AntTheme.brand_primary_tap },
  busy: { opacity: 0.6 },
  label: { color: '#FFFFFF', fontSize: 17, fontWeight: '600' },
});
