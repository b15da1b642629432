/*
 * Draws a button with normal, quiet, disabled and busy looks. Busy blocks presses just as disabled
 * does, but shows a spinner and keeps the button's colour, dimmed. The caller holds the busy flag
 * and must clear it to let presses through again.
 */
import { ActivityIndicator } from 'react-native';
import { colors } from '@/config/colors';
import { lookStyles } from '@/theme/look';
import { Press } from './Press';
import { Text } from './Text';

interface Props {
  label: string;
  disabled?: boolean;
  /** Stands beside the main one. */
  quiet?: boolean;
  /** What it started is under way: it takes no presses. */
  busy?: boolean;
  /** Read in place of the label while busy. */
  busyLabel?: string;
  onPress: () => void;
}

/** The one thing to do on a screen. */
export function MainButton(props: Props) {
  // busyLabel falls back to label, which is why label has to be taken out before it.
  const { label, disabled = false, quiet = false, busy = false, busyLabel = label, onPress } = props;
  const styles = useStyles();
  return (
    <Press
      aria-busy={busy}
      disabled={disabled || busy}
      onPress={onPress}
      style={[styles.button, quiet && styles.quiet, disabled && styles.disabled, busy && styles.busy]}
      pressedStyle={styles.pressed}
    >
      {busy && <ActivityIndicator size="small" color={colors.white} />}
      <Text style={[styles.label, quiet && styles.quietLabel, disabled && styles.disabledLabel]}>
        {busy ? busyLabel : label}
      </Text>
    </Press>
  );
}

/**
 * Later styles win in the arrays above: a quiet button that is disabled takes the disabled
 * background but keeps its border. The radius of 25 is half the minimum height of 50, which gives
 * round ends.
 */
const useStyles = lookStyles(look => ({
  button: {
    flexDirection: 'row',
    gap: 8,
    minHeight: 50,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 25,
    userSelect: 'none',
    backgroundColor: look.action,
  },
  quiet: { borderWidth: 1, borderColor: look.line, backgroundColor: look.card },
  disabled: { backgroundColor: look.disabled },
  busy: { opacity: 0.6 },
  pressed: { opacity: 0.8 },
  label: { flexShrink: 1, color: colors.white, fontSize: 16, fontWeight: '600', textAlign: 'center' },
  quietLabel: { color: look.body },
  disabledLabel: { color: look.body },
}));
