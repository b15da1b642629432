import {
  type ComponentType,
  createElement,
  isValidElement,
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  use,
  useCallback,
  useEffect,
  useImperativeHandle,
  useState,
  useSyncExternalStore,
} from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { LoadFailed } from '@/components/LoadFailed';
import { useReconnect } from '@/components/useReconnect';
import { useRefreshControl } from '@/components/useRefreshControl';
import { useReturn } from '@/components/useReturn';
import { Waiting } from '@/components/Waiting';
import { tx } from '@/i18n/tx';
import type { PagedList } from '@/store/held';
import type { ApiResponse } from '@/utils/apiResponse';
import { useLatest } from '@/utils/latest';
import type { CallOptions } from '@/utils/service';
import { toasts } from '@/utils/toasts';
import { ListEmptyView, type ListEmptyViewProps } from './ListEmptyView';
import { ListFooter } from './ListFooter';
import { PagedLoader, type PagedSource } from './PagedLoader';
import { useEndInView } from './useEndInView';

type RenderRow<Row> = (info: { item: Row; index: number }) => ReactNode;

type HandedOn =
  | 'style'
  | 'contentContainerStyle'
  | 'numColumns'
  | 'showsVerticalScrollIndicator'
  | 'removeClippedSubviews'
  | 'keyboardDismissMode'
  | 'onScroll'
  | 'ListHeaderComponent'
  | 'ListFooterComponent';

interface EmptyState {
  defaultRequest: boolean;
  /** A request may start. */
  fetchAllow: boolean;
  emptyProps?: ListEmptyViewProps;
}

interface FlatListComProps<Row, Query>
  extends Pick<FlatListProps<Row>, HandedOn>,
    Omit<PagedSource<Row>, 'fetchPage' | 'onRefusal'> {
  ref?: Ref<PagedLoader<Row>>;
  /** Fetches a page. */
  service: (query: Query, options?: CallOptions) => Promise<ApiResponse<PagedList<Row>>>;
  /** The filters to start with. Later ones go through `setFetchParams`. */
  fetchParams?: Partial<NoInfer<Query>>;
  /** False leaves the first request to `setFetchParams`. */
  defaultRequest?: boolean;
  /** Reads its rows again whenever the screen comes back into view. */
  onReturn?: boolean;
  /** Keep it the same function from draw to draw: the rows are drawn anew when it changes. */
  renderItem: RenderRow<Row>;
  emptyProps?: ListEmptyViewProps;
  /** Stands there when there are no rows, in place of the usual picture and text; a function also after a failure. */
  ListEmptyComponent?: ReactElement | ((state: EmptyState) => ReactElement | null);
  /** Stands there until the first page has come. */
  placeholder?: ReactElement;
  /** Says below the rows that there are more. */
  moreText?: string;
  /** Says below the rows that these are all. */
  endText?: string;
  /** Says that rows could not be loaded, in place of the usual text and of the reason. */
  failedText?: string;
  /** How much of the list's top lies under something else. */
  coveredTop?: number;
  /** The member can pull the list down. */
  refreshable?: boolean;
  /** The same, and reads what else is in view. */
  onRefresh?: () => unknown;
  onEndReached?: () => void;
}

interface RowProps<Row> {
  item: Row;
  index: number;
  render: RenderRow<Row>;
}

const Row = memo(({ item, index, render }: RowProps<unknown>) => render({ item, index })) as <Item>(
  props: RowProps<Item>,
) => ReactElement;

/** A list that fetches its rows from the server page by page. Its `ref` reloads it, filters it and changes rows. */
export function FlatListCom<Row, Query = Record<string, unknown>>(props: FlatListComProps<Row, Query>) {
  const { ref, service, renderItem, onRefresh, moreText, endText, keyExtractor, coveredTop } = props;
  const { defaultRequest = true, emptyProps, ListFooterComponent: Footer } = props;
  const empty = props.ListEmptyComponent ?? <ListEmptyView {...emptyProps} />;

  const source: PagedSource<Row> = {
    ...props,
    // The owner's filters and the paging keys together are what its service asks for.
    fetchPage: (query, signal) => service(query as Query, { signal }),
    onRefusal: toasts.loadFailed,
  };
  const latest = useLatest(source);
  const [loader] = useState(() => new PagedLoader<Row>(latest, props.fetchParams));
  const { pages } = loader;
  useImperativeHandle(ref, () => loader, [loader]);
  const state = useSyncExternalStore(pages.subscribe, pages.getState, pages.getState);
  const { rows, loading, ended, refreshing, known, failed } = state;

  // biome-ignore lint/correctness/useExhaustiveDependencies: only the first showing asks by itself
  useEffect(() => {
    if (defaultRequest) void loader.fetchData();
    return () => loader.close();
  }, [loader]);

  const renderRow = useCallback(
    ({ item, index }: { item: Row; index: number }) => <Row item={item} index={index} render={renderItem} />,
    [renderItem],
  );
  useReturn(loader.reread, !props.onReturn);
  const next = () => void loader.fetchData();
  useReconnect(failed !== undefined, next);

  const { onScroll, ...measures } = useEndInView(() => rows.length > 0 && !failed && next());
  const refresh = () => {
    const done = loader.refresh();
    onRefresh?.();
    return done;
  };
  const pullable = props.refreshable || onRefresh;
  const pull = useRefreshControl(pullable ? refresh : undefined, refreshing, coveredTop);
  const reachEnd = () => {
    props.onEndReached?.();
    next();
  };
  // The last row stays clear of the home indicator.
  const insets = use(SafeAreaInsetsContext);
  const instead = () => {
    const answered = ended || (known && (refreshing || !loading));
    if (typeof empty === 'function') {
      if (failed || answered) return empty({ defaultRequest, fetchAllow: !loading && !ended, emptyProps });
    } else {
      if (failed) return <LoadFailed reason={props.failedText ?? failed} onRetry={next} />;
      if (answered) return empty;
    }
    return props.placeholder ?? (defaultRequest || loading ? <Waiting /> : null);
  };

  return (
    <FlatList
      ref={loader.showIn}
      data={rows}
      renderItem={renderRow}
      keyExtractor={keyExtractor}
      style={props.style}
      contentContainerStyle={[
        { flexGrow: 1, paddingTop: coveredTop, paddingBottom: insets?.bottom },
        props.contentContainerStyle,
        // Only the empty area grows, so that the height tells whether the rows fill the view.
        rows.length > 0 && { flexGrow: 0 },
      ]}
      numColumns={props.numColumns}
      showsVerticalScrollIndicator={props.showsVerticalScrollIndicator ?? false}
      removeClippedSubviews={props.removeClippedSubviews ?? false}
      keyboardDismissMode={props.keyboardDismissMode}
      keyboardShouldPersistTaps="handled"
      onScroll={event => {
        onScroll(event);
        props.onScroll?.(event);
      }}
      scrollEventThrottle={16}
      windowSize={7}
      {...measures}
      onEndReachedThreshold={0.1}
      onEndReached={rows.length > 0 ? reachEnd : undefined}
      refreshControl={pull}
      ListHeaderComponent={props.ListHeaderComponent}
      ListEmptyComponent={instead() ?? undefined}
      ListFooterComponent={
        <>
          {rows.length > 0 && (!ended || endText) && (
            <ListFooter
              loading={loading}
              failed={
                failed !== undefined &&
                (props.failedText ? `${props.failedText} · ${tx('重新加载')}` : '加载失败，点按重试')
              }
              more={!ended && moreText}
              end={ended && endText}
              onMore={next}
            />
          )}
          {isValidElement(Footer) ? Footer : Footer && createElement(Footer as ComponentType)}
        </>
      }
    />
  );
}
