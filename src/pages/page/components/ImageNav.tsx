/*
 * Lays linked icons out in a wrapping grid, with the number of columns taken from the block's
 * options. Each entry sets its own background, and EntryTitle picks a text colour to go with it. A
 * press hands the entry's link to the page.
 */
import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Press } from '@/components/Press';
import { useColumnWidth } from '@/components/useColumnWidth';
import { listOf } from '@/utils/listOf';
import type { PageWidgetProps } from '../renderer/contract';
import { type EntryRecord, EntryTitle, groundOf } from './Entry';

/** A grid of icons with their titles. */
export default function ImageNav({
  payload,
  hidden,
  handelLink,
}: PageWidgetProps<{ each_row_display?: number }, EntryRecord[]>) {
  // With || rather than ??, a setting of 0 gives 4 columns too, just like a missing one.
  const width = useColumnWidth(payload.options?.each_row_display || 4);
  // Entries have no id, so their place in the list is their key.
  return (
    <View style={styles.grid}>
      {listOf(payload.data).map((entry, index) => (
        <Press
          key={index}
          accessibilityRole="link"
          onPress={() => handelLink(entry.link)}
          style={[styles.entry, { width, backgroundColor: groundOf(entry) }]}
          pressedStyle={styles.pressed}
        >
          <ThemeFastImage source={{ uri: entry.img?.url ?? '' }} hidden={hidden} style={styles.icon} />
          <EntryTitle entry={entry} />
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  entry: { alignItems: 'center', paddingVertical: 5, gap: 6 },
  pressed: { opacity: 0.7 },
  icon: { width: 50, height: 50 },
});
