/*
 * Draws a text field with an optional label before it and a button at its end, in one rounded bar.
 * The caller owns the text and the action: the props that aren't named here go straight to the
 * text box, and a press only calls back.
 */
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { TextBox } from '@/components/form/TextBox';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { lookStyles } from '@/theme/look';

interface Props extends ComponentProps<typeof TextBox> {
  /** Stands before the field. */
  label?: string;
  action: string;
  /** The action is the main one here. */
  main?: boolean;
  /**
   * Locks the field and the button together and dims the button, so the text can't change nor the
   * action repeat while one is under way.
   */
  busy: boolean;
  onAct: () => void;
}

/** A field that ends in what is done with its text. */
export function ActionField({ label, action, main = false, busy, onAct, ...field }: Props) {
  const styles = useStyles();
  // The caller's props are spread before `editable`, so an `editable` passed in has no effect.
  return (
    <View style={styles.field}>
      {label && <Text style={styles.label}>{label}</Text>}
      <TextBox {...field} editable={!busy} />
      <Press aria-busy={busy} disabled={busy} onPress={onAct} style={[styles.action, busy && styles.busy]}>
        <Text style={[styles.text, main && styles.main]}>{action}</Text>
      </Press>
    </View>
  );
}

const useStyles = lookStyles(look => ({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 44,
    paddingLeft: 16,
    borderRadius: 22,
    backgroundColor: look.soft,
  },
  label: { marginRight: 12, color: look.muted, fontSize: 14 },
  action: { minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  busy: { opacity: 0.45 },
  text: { color: look.ink, fontSize: 14, fontWeight: '600' },
  main: { color: colors.playing, fontSize: 15 },
}));
