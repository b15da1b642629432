/*
 * Feeds a paged list with 2000 made-up rows and counts how often each one is drawn. The list calls
 * service for a page, hands the rows to drawRow, and drawRow raises a counter on the global
 * object, where code outside React can read it.
 */
import { StyleSheet, View } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import type { PagedReply } from '@/components/list/PagedLoader';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { PagingQuery } from '@/store/held';

interface Row {
  id: number;
}

/**
 * With the default of 20 rows a page, this total comes to 100 pages.
 */
const TOTAL = 2000;

declare global {
  /** How often each row of the long list has been drawn. */
  var drawnRows: Record<number, number>;
}
// Must be set before the first row is drawn, because drawRow indexes into it without checking that
// it exists.
global.drawnRows = {};

/**
 * Ids run on across pages without gaps or repeats: page 3 with 20 rows starts at (3 - 1) * 20 + 1
 * = 41 and ends at 60. Pages past the total are still filled, so stopping is left to the caller,
 * which has total_number to go by.
 */
const service = async ({ page = 1, rows = 20 }: PagingQuery): Promise<PagedReply<Row>> => {
  const list = Array.from({ length: rows }, (_, index) => ({ id: (page - 1) * rows + index + 1 }));
  return { code: 0, msg: '', result: { list, total_number: TOTAL } };
};

const drawRow = ({ item }: { item: Row }) => {
  // A missing entry counts as 0, so the first draw stores 1 and a redraw of the same id stores 2.
  global.drawnRows[item.id] = (global.drawnRows[item.id] ?? 0) + 1;
  return (
    <View style={styles.row} testID="row">
      <Text>第 {item.id} 行</Text>
    </View>
  );
};

export default function LongList() {
  return (
    <View style={styles.page}>
      <FlatListCom service={service} renderItem={drawRow} keyExtractor={row => String(row.id)} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  row: { height: 80, padding: 12, borderBottomWidth: 1, borderColor: '#eee' },
});
