/*
 * Lays out labelled values as rows in a white block, which sets the gaps between them. A row puts
 * label, value and an optional extra on one baseline. The value takes the width that is left, so a
 * long one wraps there while the label keeps its size, and it can be selected.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

export const Facts = ({ children }: { children: ReactNode }) => <View style={styles.block}>{children}</View>;

interface FactProps {
  label: string;
  /** A text, or an element such as a time. */
  children?: ReactNode;
  after?: ReactNode;
}

/** A label with its value. */
export const Fact = ({ label, children, after }: FactProps) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text selectable style={styles.value}>
      {children}
    </Text>
    {after}
  </View>
);

const styles = StyleSheet.create({
  block: { gap: 8, paddingHorizontal: 16, paddingVertical: 14, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  label: { flexShrink: 0, color: colors.text, fontSize: 14, lineHeight: 20, fontWeight: '600' },
  value: { flex: 1, color: colors.second, fontSize: 14, lineHeight: 20 },
});
