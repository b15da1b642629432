import {
  memo,
  type ReactElement,
  type ReactNode,
  type Ref,
  use,
  useCallback,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { LoadFailed } from '@/components/LoadFailed';
import { Notice, type NoticeProps } from '@/components/Notice';
import { useLateWrite } from '@/components/useLateWrite';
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
  | 'ListHeaderComponent';

/** What the list says in place of its usual words. */
interface Texts {
  /** The first page is on its way. */
  loading?: string;
  /** Below the rows: there are more. */
  more?: string;
  /** Below the rows: these are all. */
  end?: string;
  /** Rows could not be loaded, whatever the reason. */
  failed?: string;
}

interface RowsOf<Row, Query> extends Omit<PagedSource<Row>, 'fetchPage' | 'onRefusal'> {
  /** Fetches a page. The list waits while there is none, as for an id that it needs. */
  service: ((query: Query, options?: CallOptions) => Promise<ApiResponse<PagedList<Row>>>) | undefined;
  /** The filters. Others start the list anew from the top. */
  fetchParams?: Partial<NoInfer<Query>>;
  /** Reads its rows again whenever the screen comes back into view. */
  onReturn?: boolean;
}

interface FlatListComProps<Row, Query> extends RowsOf<Row, Query>, Pick<FlatListProps<Row>, HandedOn> {
  ref?: Ref<PagedLoader<Row>>;
  /** Keep it the same function from draw to draw: the rows are drawn anew when it changes. */
  renderItem: RenderRow<Row>;
  /** Says that there are no rows: a picture with a text, or a notice. */
  emptyProps?: ListEmptyViewProps | NoticeProps;
  texts?: Texts;
  /** How much of the list's top lies under something else. */
  coveredTop?: number;
  /** The member can pull the list down; a function reads what else is in view. */
  onRefresh?: true | (() => unknown);
}

interface RowProps<Row> {
  item: Row;
  index: number;
  render: RenderRow<Row>;
}

const Row = memo(({ item, index, render }: RowProps<unknown>) => render({ item, index })) as <Item>(
  props: RowProps<Item>,
) => ReactElement;

/** The rows that the studio has: the first page is asked for at once, and what failed once the network is back. */
function useRows<Row, Query>({ service, fetchParams, onReturn, ...given }: RowsOf<Row, Query>) {
  const source = useLatest<PagedSource<Row>>({
    ...given,
    // The owner's filters and the paging keys together are what its service asks for.
    fetchPage: (query, signal) => service?.(query as Query, { signal }) ?? new Promise(() => {}),
    onRefusal: toasts.loadFailed,
  });
  const [loader] = useState(() => new PagedLoader<Row>(source, fetchParams));
  const { pages, reread } = loader;
  const state = useSyncExternalStore(pages.subscribe, pages.getState, pages.getState);

  const waits = !service;
  useEffect(() => {
    if (!waits) void loader.fetchData();
    return () => loader.close();
  }, [loader, waits]);
  const filters = JSON.stringify(fetchParams ?? {});
  const applied = useRef(filters);
  useEffect(() => {
    if (applied.current === filters) return;
    const cleared = Object.keys(JSON.parse(applied.current)).map(name => [name, null]);
    applied.current = filters;
    void loader.setFetchParams({ ...Object.fromEntries(cleared), ...JSON.parse(filters) });
  }, [loader, filters]);

  const next = () => void loader.fetchData();
  useReturn(reread, !onReturn);
  useLateWrite(reread, onReturn || waits);
  useReconnect(state.failed !== undefined, next);
  return { loader, next, ...state };
}

/** A list that fetches its rows from the server page by page. Its `ref` reloads it, filters it and changes rows. */
export function FlatListCom<Row, Query = Record<string, unknown>>({
  ref,
  renderItem,
  emptyProps,
  texts,
  coveredTop,
  onRefresh,
  ...props
}: FlatListComProps<Row, Query>) {
  const { loader, next, rows, loading, ended, refreshing, known, failed } = useRows(props);
  const { showIn } = loader;
  useImperativeHandle(ref, () => loader, [loader]);

  const renderRow = useCallback(
    ({ item, index }: { item: Row; index: number }) => <Row item={item} index={index} render={renderItem} />,
    [renderItem],
  );
  const { onScroll, ...measures } = useEndInView(() => rows.length > 0 && !failed && next());
  const refresh = () => {
    const done = loader.refresh();
    if (typeof onRefresh === 'function') onRefresh();
    return done;
  };
  const pull = useRefreshControl(onRefresh && refresh, refreshing, coveredTop);
  // The last row stays clear of the home indicator.
  const insets = use(SafeAreaInsetsContext);
  const answered = ended || (known && (refreshing || !loading));

  return (
    <FlatList
      ref={showIn}
      data={rows}
      renderItem={renderRow}
      keyExtractor={props.keyExtractor}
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
      onEndReached={rows.length > 0 ? next : undefined}
      refreshControl={pull}
      ListHeaderComponent={props.ListHeaderComponent}
      ListEmptyComponent={<NoRows {...{ failed, answered, emptyProps, texts }} onRetry={next} />}
      ListFooterComponent={
        rows.length > 0 && (!ended || texts?.end) ? (
          <ListFooter
            loading={loading}
            failed={
              failed !== undefined &&
              (texts?.failed ? `${texts.failed} · ${tx('重新加载')}` : '加载失败，点按重试')
            }
            more={!ended && texts?.more}
            end={ended && texts?.end}
            onMore={next}
          />
        ) : undefined
      }
    />
  );
}

interface NoRowsProps extends Pick<FlatListComProps<never, never>, 'emptyProps' | 'texts'> {
  failed?: string;
  /** The studio has none. */
  answered: boolean;
  onRetry: () => void;
}

/** What stands in the place of the rows while there are none. */
function NoRows({ failed, answered, emptyProps, texts, onRetry }: NoRowsProps) {
  if (failed) return <LoadFailed reason={texts?.failed ?? failed} onRetry={onRetry} />;
  if (!answered) return <Waiting text={texts?.loading} />;
  return emptyProps && 'title' in emptyProps ? <Notice {...emptyProps} /> : <ListEmptyView {...emptyProps} />;
}
