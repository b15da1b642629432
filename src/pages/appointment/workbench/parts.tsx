/*
 * Draws the pieces of a tab from React Native's own Text and colours written out in place:
 * headings, a panel for an empty list, cards and tags. RecordCard puts a Tag into a Card, and
 * FormCard puts a SectionTitle over its fields. The pieces keep no state, so a change of props is
 * all that redraws them differently.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';

/** What the workbench's tabs are made of. */

export const SectionTitle = ({ children }: { children: string }) => (
  <Text accessibilityRole="header" style={styles.section}>
    {children}
  </Text>
);

export const EmptyState = ({ title }: { title: string }) => (
  <View style={styles.empty}>
    <LucideIcon name="inbox" size={30} color="#9CA3AF" strokeWidth={1.5} />
    <Text style={styles.text}>{title}</Text>
  </View>
);

export const Card = ({ children }: { children: ReactNode }) => <View style={styles.card}>{children}</View>;

/**
 * The form style comes after the card style, so its gap of 12 replaces the card's 6 while padding,
 * corners and background stay.
 */
export const FormCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={[styles.card, styles.form]}>
    <SectionTitle>{title}</SectionTitle>
    {children}
  </View>
);

/**
 * The caller's look comes last in the list and so wins over the tag's own colours.
 */
export const Tag = ({ text, look }: { text: string; look?: StyleProp<TextStyle> }) => (
  <Text style={[styles.tag, look]}>{text}</Text>
);

/**
 * Without a state there is no tag, and without a text the card ends at the time.
 */
interface RecordProps {
  title: string;
  state?: string;
  time: string;
  text?: string;
}

/** An adjustment, a leave or a feedback. */
export const RecordCard = ({ title, state, time, text }: RecordProps) => (
  <Card>
    <View style={styles.head}>
      <Text style={styles.title}>{title}</Text>
      {state && <Tag text={state} />}
    </View>
    <Text style={styles.time}>{time}</Text>
    {Boolean(text) && <Text style={styles.text}>{text}</Text>}
  </Card>
);

/**
 * The tag needs overflow hidden because iOS doesn't clip a Text's background to its rounded
 * corners otherwise. With flex 1 the title takes the rest of the row, which keeps the tag at the
 * right edge.
 */
const styles = StyleSheet.create({
  section: { marginTop: 4, color: '#111827', fontSize: 17, lineHeight: 24, fontWeight: '600' },
  empty: {
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 24,
    paddingVertical: 44,
    borderRadius: 18,
    backgroundColor: '#FFFFFF',
  },
  card: { gap: 6, padding: 16, borderRadius: 18, backgroundColor: '#FFFFFF' },
  form: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  title: { flex: 1, color: '#111827', fontSize: 16, lineHeight: 22, fontWeight: '600' },
  tag: {
    overflow: 'hidden',
    paddingHorizontal: 10,
    paddingVertical: 4,
    borderRadius: 12,
    color: '#4B5563',
    fontSize: 12,
    fontWeight: '600',
    backgroundColor: '#F3F4F6',
  },
  time: { color: '#4B5563', fontSize: 14, lineHeight: 20 },
  text: { color: '#6B7280', fontSize: 14, lineHeight: 20 },
});
