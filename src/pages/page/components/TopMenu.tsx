/*
 * Draws the entries as equal parts of one fixed-height row, each on its own ground and opening its
 * link through handelLink.
 */
import { StyleSheet, View } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { Press } from '@/components/Press';
import { listOf } from '@/utils/listOf';
import type { PageWidgetProps } from '../renderer/contract';
import { type EntryRecord, EntryTitle, groundOf } from './Entry';

/**
 * Any other menu_format shows the titles alone.
 */
const WITH_ICONS = 2;
/**
 * Value of menu_space that puts gaps between the entries; otherwise they touch.
 */
const APART = 2;

/** Links side by side in one row. */
export default function TopMenu({
  payload,
  hidden,
  handelLink,
}: PageWidgetProps<{ menu_format?: number; menu_space?: number }, EntryRecord[]>) {
  const { menu_format, menu_space } = payload.options ?? {};
  return (
    <View style={[styles.menu, menu_space === APART && styles.apart]}>
      {listOf(payload.data).map((entry, index) => (
        <Press
          key={index}
          accessibilityRole="link"
          onPress={() => handelLink(entry.link)}
          style={[styles.entry, { backgroundColor: groundOf(entry) }]}
          pressedStyle={styles.pressed}
        >
          {menu_format === WITH_ICONS && (
            <ThemeFastImage source={{ uri: entry.img?.url ?? '' }} hidden={hidden} style={styles.icon} />
          )}
          <EntryTitle entry={entry} />
        </Press>
      ))}
    </View>
  );
}

/**
 * Entries share the width that the gaps leave: four of them in 375 get 93.75 each, or (375 - 12) /
 * 4 = 90.75 when apart. An icon with its margin takes 20 of the 54 in height, which leaves 34 for
 * the title.
 */
const styles = StyleSheet.create({
  menu: { flexDirection: 'row', height: 54 },
  apart: { gap: 4 },
  entry: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.7 },
  icon: { width: 15, height: 15, marginBottom: 5 },
});
