import { FlashList, type FlashListProps } from '@shopify/flash-list';
import { type ReactElement, useEffect, useState, useSyncExternalStore } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { ListFooter } from '@/components/list/ListFooter';
import { useReconnect } from '@/components/useReconnect';
import { useRefreshControl } from '@/components/useRefreshControl';
import { useLatest } from '@/utils/latest';
import { type FastListRequest, ListHelper } from './ListHelper';

interface FastFlatListProps<Row extends object, Params extends object> {
  request: FastListRequest<Row, Params>;
  /** The filters. Another record, even with the same content, starts the list anew. */
  params: Params;
  primaryKey?: string;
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

function startWith<Row extends object, Params extends object>(
  helper: ListHelper<Row, Params>,
  params: Params,
) {
  helper.params = params;
  void helper.refresh();
}

/** A list that recycles the views of its rows and reloads when it gets other filters. */
export function FastFlatList<Row extends object, Params extends object>({
  request,
  params,
  primaryKey = 'id',
  defaultSize,
  refreshing = true,
  placeholder = defaultPlaceholder,
  listProps,
}: FastFlatListProps<Row, Params>) {
  const latest = useLatest(request);
  const [helper] = useState(
    () =>
      new ListHelper<Row, Params>({
        service: query => latest.current(query),
        params,
        primaryKey,
        pageSize: defaultSize,
      }),
  );
  const { pages } = helper;
  const state = useSyncExternalStore(pages.subscribe, pages.getState, pages.getState);
  const { rows, loading, failed, ended } = state;
  const starting = state.refreshing || (!state.known && !failed);

  useEffect(() => {
    startWith(helper, params);
    return () => helper.dispose();
  }, [helper, params]);

  const loadMore = () => void helper.loadMore();
  useReconnect(failed !== undefined, loadMore);
  const pull = useRefreshControl(refreshing ? () => helper.refresh() : undefined, state.refreshing);

  if (starting && rows.length === 0 && placeholder) return placeholder;
  return (
    <FlashList
      data={rows}
      renderItem={null}
      keyExtractor={row => String(Reflect.get(row, primaryKey))}
      onEndReached={rows.length > 0 ? loadMore : undefined}
      onEndReachedThreshold={0.5}
      refreshControl={pull}
      {...listProps}
      ListFooterComponent={
        <ListFooter loading={loading} failed={failed} end={ended && '没有更多了'} onMore={loadMore} />
      }
    />
  );
}
