/*
 * Draws a section's icon and title on one line, with room after them for an element of the
 * caller's.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

/** Begins a section of a form. */
export const Heading = ({ icon, title, after }: { icon: IconName; title: string; after?: ReactNode }) => (
  <View style={styles.head}>
    <View style={styles.name}>
      <LucideIcon name={icon} size={20} color={colors.white} />
      <Text style={styles.title}>{title}</Text>
    </View>
    {after}
  </View>
);

/**
 * The icon and title form one group, so when the line is too narrow it is the element after them
 * that wraps below, 4 under the title.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 4 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { color: colors.white, fontSize: 16, fontWeight: '600' },
});
