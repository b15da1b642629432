import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';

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
  rows?: InfoRow[];
  children?: ReactNode;
}) => (
  <View style={styles.card}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {rows.map(({ icon, label, value }, i) => (
      <View key={label} style={[styles.row, i < rows.length - 1 && styles.ruled]}>
        <View style={styles.badge}>
          <LucideIcon name={icon} size={14} color="#4B5563" />
        </View>
        <Text numberOfLines={1} style={styles.label}>
          {label}
        </Text>
        <Text style={styles.value}>{value}</Text>
      </View>
    ))}
    {children}
  </View>
);

const styles = StyleSheet.create({
  card: { padding: 16, borderRadius: 18, backgroundColor: '#FFFFFF' },
  title: { marginBottom: 6, color: '#111827', fontSize: 16, fontWeight: '600' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 46, paddingVertical: 8 },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#E5E7EB' },
  badge: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F3F4F6',
  },
  label: { flex: 1, color: '#6B7280', fontSize: 14, lineHeight: 20 },
  value: { maxWidth: '62%', color: '#111827', fontSize: 14, lineHeight: 20, textAlign: 'right' },
});
