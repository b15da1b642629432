/*
 * Draws a white card with a title, then its rows, then its children. Both rows and children may be
 * left out or used together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { BODY, INK, LINE, MUTED, SOFT } from './colors';
import { pageStyles } from './pageStyle';

/**
 * The label is also the row's React key, so no two rows of one card may share it.
 */
export interface InfoRow {
  icon: IconName;
  label: string;
  value: string;
}

/** A white card of facts: rows of an icon, a label and its value, or free text below the title. */
export const InfoCard = ({
  title,
  rows = [],
  children,
}: {
  title: string;
  /**
   * Each row but the last gets a line below it: of three rows, those at 0 and 1.
   */
  rows?: InfoRow[];
  children?: ReactNode;
}) => (
  <View style={pageStyles.card}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {rows.map(({ icon, label, value }, i) => (
      <View key={label} style={[styles.row, i < rows.length - 1 && styles.ruled]}>
        <View style={styles.badge}>
          <LucideIcon name={icon} size={14} color={BODY} />
        </View>
        <Text style={styles.label}>{label}</Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    ))}
    {children}
  </View>
);

/**
 * The label never shrinks and takes the spare width, so a long value wraps at the right edge, and
 * the row grows beyond its 46 to hold it.
 */
const styles = StyleSheet.create({
  title: { marginBottom: 6, color: INK, fontSize: 16, fontWeight: '600' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 46, paddingVertical: 8 },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: LINE },
  badge: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: SOFT,
  },
  label: { flexGrow: 1, flexShrink: 0, color: MUTED, fontSize: 14, lineHeight: 20 },
  value: { flexShrink: 1, color: INK, fontSize: 14, lineHeight: 20, textAlign: 'right' },
});
