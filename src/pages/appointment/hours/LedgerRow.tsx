import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { INK, LINE, MUTED } from '../shared/ui/colors';
import type { LedgerLine } from './ledgerView';

interface Props {
  line: LedgerLine;
  /** The lines make up one card: these have its corners. */
  first: boolean;
  end: boolean;
}

export const LedgerRow = memo(({ line, first, end }: Props) => (
  <View style={[styles.line, first && styles.first, end && styles.end]}>
    {line.kind === 'month' ? (
      <Text accessibilityRole="header" style={styles.month}>
        {line.text}
      </Text>
    ) : (
      <View style={[styles.entry, !line.last && styles.ruled]}>
        <View style={styles.fill}>
          <Text numberOfLines={1} style={styles.title}>
            {line.title}
          </Text>
          <Text numberOfLines={2} style={styles.text}>
            {line.text}
          </Text>
        </View>
        <Text style={[styles.change, line.spent && styles.spent]}>{line.change}</Text>
      </View>
    )}
  </View>
));

const styles = StyleSheet.create({
  fill: { flex: 1, minWidth: 0 },
  line: { paddingHorizontal: 16, backgroundColor: '#FFFFFF' },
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
