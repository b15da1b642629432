import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';

interface Props {
  title: string;
  count: string;
  /** In place of rows that there are none of. */
  none: { icon: IconName; title: string; text: string };
  children: ReactNode[];
}

export const Section = ({ title, count, none, children }: Props) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.text}>{count}</Text>
    </View>
    {children}
    {children.length === 0 && (
      <View style={styles.none}>
        <LucideIcon name={none.icon} size={30} color="#9CA3AF" strokeWidth={1.5} />
        <Text style={styles.noneTitle}>{none.title}</Text>
        <Text style={styles.text}>{none.text}</Text>
      </View>
    )}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 10, marginTop: 8 },
  head: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between' },
  title: { color: '#111827', fontSize: 18, lineHeight: 25, fontWeight: '700' },
  text: { color: '#6B7280', fontSize: 13, lineHeight: 18 },
  none: { alignItems: 'center', gap: 6, padding: 28, borderRadius: 16, backgroundColor: '#FFFFFF' },
  noneTitle: { marginTop: 4, color: '#111827', fontSize: 15, fontWeight: '600' },
});
