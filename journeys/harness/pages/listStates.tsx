/*
 * Shows FlatListCom and FastFlatList in their different states side by side, each in a small
 * labelled cell. The services are local functions that answer at once or never, so every state
 * holds still without a server. The key of each table entry serves as its caption.
 */
import { StyleSheet, View } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import type { PagedReply } from '@/components/list/PagedLoader';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { FastFlatList } from '@/spare/components/fastList/FastFlatList';
import type { FastListReply } from '@/spare/components/fastList/ListHelper';
import type { PagingQuery } from '@/store/held';

interface Row {
  id: number;
}

/**
 * Ids start at 1, so rows(3) gives 1, 2 and 3.
 */
const rows = (count: number) => Array.from({ length: count }, (_, index) => ({ id: index + 1 }));
const reply = (count: number, total: number): PagedReply<Row> => ({
  code: 0,
  msg: '',
  result: { list: rows(count), total_number: total },
});
/**
 * A refusal is a resolved reply with a non-zero code and no result, not a rejected promise.
 */
const refusal: PagedReply<Row> = { code: 1, msg: '维护中，请稍后再试', result: null };

/**
 * Both next page entries answer page 1 with 3 rows out of a total of 25, which leaves more to
 * load; only the later pages then hang or are refused.
 */
const pages: Record<string, (query: PagingQuery) => Promise<PagedReply<Row>>> = {
  // A promise that never settles keeps the list in its loading state.
  loading: () => new Promise(() => {}),
  failed: async () => refusal,
  empty: async () => reply(0, 0),
  'next page loading': ({ page }) => (page === 1 ? Promise.resolve(reply(3, 25)) : new Promise(() => {})),
  'next page failed': async ({ page }) => (page === 1 ? reply(3, 25) : refusal),
};

/**
 * These replies signal failure by a success flag rather than a code. The full case has as many
 * rows as its total, so nothing is left to load.
 */
const fastPages: Record<string, () => Promise<FastListReply<Row>>> = {
  'fast, loading': () => new Promise(() => {}),
  'fast, failed': async () => ({ success: false, data: [], total: 0 }),
  'fast, full': async () => ({ success: true, data: rows(3), total: 3 }),
};

/**
 * Kept outside the component so the list gets the same object on every render; a literal in the
 * JSX would be a new one each time.
 */
const filters = {};
const drawRow = ({ item }: { item: Row }) => <Text style={styles.row}>第 {item.id} 行</Text>;
const keyOf = (row: Row) => String(row.id);

export default function ListStates() {
  return (
    <View style={styles.page}>
      {Object.entries(pages).map(([name, service]) => (
        <View key={name} style={styles.cell}>
          <Text>{name}</Text>
          <FlatListCom
            service={service}
            renderItem={drawRow}
            keyExtractor={keyOf}
            contentContainerStyle={styles.content}
          />
        </View>
      ))}
      {Object.entries(fastPages).map(([name, request]) => (
        <View key={name} style={styles.cell}>
          <Text>{name}</Text>
          <FastFlatList request={request} params={filters} listProps={{ renderItem: drawRow }} />
        </View>
      ))}
    </View>
  );
}

/**
 * Three rows of 34 take 102 of a cell's 206, which leaves room for the footer to be seen under
 * them.
 */
const styles = StyleSheet.create({
  page: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', backgroundColor: '#ddd', gap: 4 },
  cell: { width: 192, height: 206, backgroundColor: colors.white },
  content: { flexGrow: 1 },
  row: { height: 34, paddingHorizontal: 12, borderTopWidth: 1, borderColor: '#eee' },
});
