/*
 * Draws one movement of the ledger, with a month heading above it where a month begins. The rows
 * are separate list items that together look like one card, so each draws its own share of the
 * background, corners and dividing lines from the marks that byMonth set.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { INK, LINE, MUTED } from '../shared/ui/colors';
import { entryTexts, type LedgerEntry } from './ledgerView';

interface Props {
  /**
   * Needs the marks of byMonth: without them there are no headings or lower corners, and each row
   * has a line below it.
   */
  entry: LedgerEntry;
  /** The rows make up one card: this one has its upper corners. */
  first: boolean;
  timeZone: string;
}

export function LedgerRow({ entry, first, timeZone }: Props) {
  // spent is true just for a negative change, so a change of 0 keeps the green of a gain.
  const { title, text, change, spent } = entryTexts(entry, timeZone);
  // A single row can be both first and end and then has all four corners. The last row of a month
  // has no line below it, as a heading or the end of the card follows.
  return (
    <View style={[styles.row, first && styles.first, entry.end && styles.end]}>
      {entry.month && (
        <Text accessibilityRole="header" style={styles.month}>
          {entry.month}
        </Text>
      )}
      <View style={[styles.entry, !entry.closes && styles.ruled]}>
        <View style={styles.fill}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={2} style={styles.text}>
            {text}
          </Text>
        </View>
        <Text style={[styles.change, spent && styles.spent]}>{change}</Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1, minWidth: 0 },
  row: { paddingHorizontal: 16, backgroundColor: colors.white },
  first: { borderTopLeftRadius: 18, borderTopRightRadius: 18 },
  end: { paddingBottom: 4, borderBottomLeftRadius: 18, borderBottomRightRadius: 18 },
  month: { paddingTop: 16, paddingBottom: 4, color: MUTED, fontSize: 13, fontWeight: '600' },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12 },
  ruled: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: LINE },
  title: { color: INK, fontSize: 15, lineHeight: 21, fontWeight: '500' },
  text: { marginTop: 2, color: MUTED, fontSize: 12, lineHeight: 17 },
  change: { color: '#047857', fontSize: 15, fontWeight: '600' },
  spent: { color: '#DC2626' },
});
