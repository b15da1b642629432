/*
 * Sets a small grey title above whatever children it is given, so that the samples on a harness
 * page can be told apart.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';

/** A titled group on a harness page. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.section}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 8, marginBottom: 14 },
  title: { fontSize: 11, color: '#999' },
});
