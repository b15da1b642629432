/*
 * Draws a paged list with FlashList and mirrors into React state what a `ListHelper` reports. The
 * helper holds the pages: the effect makes it refresh at the first mount and for each new `params`
 * object, while reaching the end or pressing the retry line asks it for more. Its answers come
 * back through `callback` as rows and flags, which decide between placeholder, list and footer.
 */
import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { type ReactElement, useEffect, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { tx } from '@/i18n/tx';
import { type FastListRequest, ListHelper } from './ListHelper';

export interface FastFlatListProps<Row extends object, Params extends object> {
  request: FastListRequest<Row, Params>;
  /** The filters. Another record, even with the same content, starts the list anew. */
  params: Params;
  /**
   * Names the field that tells rows apart, both when pages are joined and as the list's key. It
   * has to stay the same while the list is mounted, as the helper keeps the first one.
   */
  primaryKey?: string;
  /**
   * Rows per page. The helper takes 10 when this is missing or 0, and keeps the size it was made
   * with.
   */
  defaultSize?: number;
  /** Lets the member pull the list down. */
  refreshing?: boolean;
  /** Stands in the place of the list until the first rows are there. */
  placeholder?: ReactElement | false;
  /** Settings of the list view, the row renderer among them. */
  listProps: Partial<Omit<FlashListProps<Row>, 'data' | 'ListFooterComponent'>>;
}

const defaultPlaceholder = (
  <View style={{ padding: 15 }}>
    <ActivityIndicator />
  </View>
);

/** A long list that recycles its rows and reloads when it gets other filters. */
export function FastFlatList<Row extends object, Params extends object>({
  request,
  params,
  primaryKey = 'id',
  defaultSize,
  refreshing = true,
  placeholder = defaultPlaceholder,
  listProps,
}: FastFlatListProps<Row, Params>) {
  const [rows, setRows] = useState<Row[]>([]);
  // `loading` and `isRefreshing` start as true, so the first render, which comes before the
  // effect, already shows the placeholder.
  const [{ loading, isRefreshing, failed, noMore }, setState] = useState({
    loading: true,
    isRefreshing: true,
    failed: false,
    noMore: false,
  });
  // The initialiser runs once per mount, so the helper and its pages outlast renders. Its
  // callbacks touch only state setters, which React keeps the same, and so do not go stale.
  const [helper] = useState(
    () =>
      new ListHelper<Row, Params>({
        service: request,
        params,
        primaryKey,
        pageSize: defaultSize,
        onRequest: () => setState(state => ({ ...state, loading: true, failed: false })),
        onRefresh: () => setState(state => ({ ...state, isRefreshing: true })),
        // `data` holds all rows and not just the new page, so it replaces the state instead of
        // being added to it.
        callback: report => {
          setRows(report.data);
          setState({ loading: false, isRefreshing: false, failed: !report.success, noMore: report.noMore });
        },
      }),
  );
  helper.service = request;

  // The filters have to be set before `refresh`, because the helper copies `params` when it asks.
  // The cleanup ends the running request, so a late answer to the old filters cannot replace the
  // rows of the new ones.
  useEffect(() => {
    helper.params = params;
    void helper.refresh();
    return () => helper.dispose();
  }, [helper, params]);

  // Rows stay in state until an answer replaces them, so pulling down a filled list keeps it on
  // screen. A `placeholder` of false shows the list and its footer from the start.
  if (isRefreshing && rows.length === 0 && placeholder) return placeholder;
  // Serves both the end of the list and the retry line. Below, `listProps` is spread after the
  // defaults and can replace them, the null renderer included, while the footer comes last and
  // stays as it is here.
  const loadMore = () => void helper.loadMore();
  return (
    <FlashList
      data={rows}
      renderItem={null}
      keyExtractor={row => String(Reflect.get(row, primaryKey))}
      onEndReached={loadMore}
      onEndReachedThreshold={0.5}
      {...(refreshing && { refreshing: isRefreshing, onRefresh: () => void helper.refresh() })}
      {...listProps}
      ListFooterComponent={
        <View style={styles.footer}>
          {loading && <ActivityIndicator />}
          {failed && (
            <Pressable accessibilityRole="button" onPress={loadMore} style={styles.retry}>
              <Text style={styles.text}>{tx('网络错误，请重试')}</Text>
            </Pressable>
          )}
          {!loading && !failed && noMore && <Text style={styles.text}>{tx('没有更多了')}</Text>}
        </View>
      }
    />
  );
}

/**
 * The least height includes the padding, so 42 of the 74 remain for the content, and anything
 * lower leaves the footer's height unchanged.
 */
const styles = StyleSheet.create({
  footer: { padding: 16, minHeight: 74, alignItems: 'center', justifyContent: 'center' },
  retry: { padding: 12 },
  text: { color: '#999' },
});
