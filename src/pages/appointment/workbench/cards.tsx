/*
 * Puts the workbench's records and forms into cards on a common base, pageStyles.card, so that
 * this file's own styles add little more than spacing and text looks. RecordCard is built on Card,
 * while FormCard lays its own wider gap over the same base. Nothing here holds state or reads
 * data; what is drawn comes from the props.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Notice } from '@/components/Notice';
import { Text } from '@/components/Text';
import { BODY, INK, MUTED } from '../shared/ui/colors';
import { pageStyles } from '../shared/ui/pageStyle';
import { Tag } from '../shared/ui/Tag';

/** What the workbench's tabs are made of. */

/** In place of records that there are none of. */
export const NoRecords = ({ title }: { title: string }) => (
  <Notice within icon="inbox" iconSize={30} title={title} />
);

export const Card = ({ children }: { children: ReactNode }) => (
  <View style={[pageStyles.card, styles.card]}>{children}</View>
);

/**
 * The header role lets a screen reader announce the title as a heading before the fields that
 * follow it.
 */
export const FormCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={[pageStyles.card, styles.form]}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {children}
  </View>
);

/**
 * Ready texts: the card prints them as they come, so codes and times must be turned into words by
 * the caller.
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
 * The title look serves both a form's heading and a record's head. Its flexShrink makes a long
 * title wrap instead of pushing the tag out of the row.
 */
const styles = StyleSheet.create({
  card: { gap: 6 },
  form: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  title: { flexShrink: 1, color: INK, fontSize: 16, lineHeight: 22, fontWeight: '600' },
  time: { color: BODY, fontSize: 14, lineHeight: 20 },
  text: { color: MUTED, fontSize: 14, lineHeight: 20 },
});
