import type { ComponentProps, ReactElement, Ref } from 'react';
import { FlatList, type FlatListProps, StyleSheet } from 'react-native';
import { ListFooter } from '@/components/list/ListFooter';
import { Notice } from '@/components/Notice';
import { useBottomSpace } from '@/components/useBottomSpace';
import { useRefreshControl } from '@/components/useRefreshControl';
import { Waiting } from '@/components/Waiting';
import { Failure } from './Failure';

interface Props<Row> extends Pick<FlatListProps<Row>, 'renderItem' | 'keyExtractor'> {
  ref?: Ref<FlatList<Row>>;
  rows: Row[];
  /** Scrolls with the rows. */
  header: ReactElement;
  /** The first page is on its way. */
  waiting: boolean;
  /** The first page could not be read. */
  failed: boolean;
  loadingMore: boolean;
  /** There are more than these. */
  more: boolean;
  /** Says that these are all. */
  allText: string;
  /** Says that there are none. */
  none: ComponentProps<typeof Notice>;
  onRefresh: () => Promise<unknown>;
  onRetry: () => void;
  onMore: () => void;
}

const END_DISTANCE = 0.2;
/** With fewer at first, the end of the list shows in the middle of the screen for a moment. */
const FIRST_ROWS = 20;

/** The member's records, which load on as the end comes near. */
export function PagedList<Row>({
  ref,
  rows,
  header,
  none,
  onRefresh,
  onRetry,
  onMore,
  ...props
}: Props<Row>) {
  const { waiting, failed, loadingMore, more, allText, renderItem, keyExtractor } = props;
  const refreshControl = useRefreshControl(onRefresh);
  const paddingBottom = useBottomSpace();
  const empty = () => {
    if (waiting) return <Waiting text="正在加载" />;
    return failed ? <Failure within onRetry={onRetry} /> : <Notice within {...none} />;
  };
  return (
    <FlatList
      ref={ref}
      data={rows}
      renderItem={renderItem}
      keyExtractor={keyExtractor}
      initialNumToRender={FIRST_ROWS}
      refreshControl={refreshControl}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom }]}
      onEndReachedThreshold={END_DISTANCE}
      onEndReached={onMore}
      ListHeaderComponent={header}
      ListEmptyComponent={empty()}
      ListFooterComponent={
        rows.length > 0 ? (
          <ListFooter
            loading={loadingMore}
            failed={failed && '加载失败，点击重试'}
            more={more && '上拉加载更多'}
            end={allText}
            onMore={onMore}
          />
        ) : undefined
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 4 },
});
