/*
 * Lays out a row in which lead, texts and end stand side by side, and which is pressed as a whole.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';

interface Props {
  /** Stands before the texts. */
  lead: ReactNode;
  /** Stands after them. */
  end: ReactNode;
  onPress: () => void;
  children: ReactNode;
}

/** A white row that leads on. */
export const RowCard = ({ lead, end, onPress, children }: Props) => (
  <Press onPress={onPress} style={styles.row} pressedStyle={styles.pressed}>
    {lead}
    <View style={styles.texts}>{children}</View>
    {end}
  </Press>
);

/**
 * texts takes the width that lead and end leave, which pushes end to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderRadius: 18,
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.7 },
  texts: { flex: 1, minWidth: 0, gap: 4 },
});
