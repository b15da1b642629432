/*
 * Shows the start of a class as a clock time over its month and day, both written in the store's
 * time zone by `formatStoreTime`.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import type { ClassTime } from '../api/records';
import { formatStoreTime } from '../time/classTimes';
import { INK, MUTED, SOFT } from './colors';

/** When a class begins, at the head of its row. */
export function TimeBox({ session: { startAtLocal, startAt, timeZone } }: { session: ClassTime }) {
  // Both lines must tell the same moment, so they share this choice: `startAtLocal`, or `startAt`
  // where that is missing or empty.
  const start = (pattern: string) => formatStoreTime(startAtLocal || startAt, timeZone, pattern);
  return (
    <View style={styles.box}>
      <Text style={styles.clock}>{start('HH:mm')}</Text>
      <Text style={styles.date}>{start('MM/DD')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    minWidth: 66,
    paddingHorizontal: 6,
    paddingVertical: 9,
    borderRadius: 12,
    backgroundColor: SOFT,
  },
  clock: { color: INK, fontSize: 17, fontWeight: '700' },
  date: { marginTop: 1, color: MUTED, fontSize: 12 },
});
