/*
 * Puts a head with a title and a count above a list of rows, or a notice where the list is empty.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { IconName } from '@/components/icons/LucideIcon';
import { Notice } from '@/components/Notice';
import { SectionHead } from '../shared/ui/SectionHead';

interface Props {
  title: string;
  count: string;
  /** In place of rows that there are none of. */
  none: { icon: IconName; title: string; text: string };
  /**
   * Has to be the mapped array itself, because its length decides on the notice. With a second
   * child beside it the length would be 2 even without rows.
   */
  children: ReactNode[];
}

export const Section = ({ title, count, none, children }: Props) => (
  <View style={styles.section}>
    <SectionHead title={title} count={count} />
    {children}
    {children.length === 0 && <Notice within iconSize={30} {...none} />}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 10 },
});
