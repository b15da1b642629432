import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useBottomSpace } from '@/components/useBottomSpace';
import { useRefreshControl } from '@/components/useRefreshControl';
import { primaryBackgroundColor } from '@/config/config';
import type { PageRecord } from '@/services/pageRecords';
import { debounce } from '@/utils/debounce';
import { BlockView } from './BlockView';
import { InstalledPage, type PageBlock } from './installedPage';
import { useForegroundReturn } from './useForegroundReturn';
import { prepareWidgets } from './widgets';

export interface BasePageHandle {
  /** Shows a page in the place of the one before. */
  initPageInfoData: (page: Partial<PageRecord>) => void;
}

export interface BasePageProps {
  ref?: Ref<BasePageHandle>;
  /**
   * Fetches the page and installs it: called once at the start, when the member pulls the page down, and when they
   * come back to the app after a while.
   */
  onPullDownRefresh?: () => Promise<unknown>;
  /** `false` offers no pull. */
  pullDownRefresh?: boolean;
  onReachBottom?: () => void;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** Lets all blocks drop their pictures and stand still. */
  hidden?: boolean;
  ListHeaderComponent?: ReactElement;
  ListFooterComponent?: ReactElement;
  /** Stands where the page has no blocks. */
  ListEmptyComponent?: ReactElement;
  style?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** Draws a page that the studio has decorated: its blocks one below the other. */
export function BasePage({
  ref,
  onPullDownRefresh = async () => undefined,
  pullDownRefresh = true,
  onReachBottom,
  onScroll,
  hidden = false,
  ListHeaderComponent,
  ListFooterComponent,
  ListEmptyComponent,
  style,
  contentContainerStyle,
}: BasePageProps) {
  const [page, setPage] = useState(
    () => new InstalledPage({ body: [], background_color: primaryBackgroundColor }),
  );
  const installed = useRef(page);
  useImperativeHandle(
    ref,
    () => ({
      initPageInfoData(record) {
        installed.current = new InstalledPage(record, installed.current);
        setPage(installed.current);
      },
    }),
    [],
  );
  useEffect(() => () => installed.current.end(), []);

  const paddingBottom = useBottomSpace(0);
  const refreshControl = useRefreshControl(pullDownRefresh ? onPullDownRefresh : undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the first load
  useEffect(() => {
    void onPullDownRefresh();
    prepareWidgets();
  }, []);
  useForegroundReturn(onPullDownRefresh);

  // Android gives the memory of pictures that nobody sees to the screen in front.
  const covered = !useIsFocused() && Platform.OS === 'android';
  useEffect(() => installed.current.cover(hidden || covered), [hidden, covered]);

  const reachBottom = useRef(onReachBottom);
  reachBottom.current = onReachBottom;
  const [listeners] = useState(() => ({
    see: ({ viewableItems }: { viewableItems: { item: PageBlock }[] }) =>
      installed.current.see(viewableItems.map(({ item }) => item.place)),
    reachEnd: debounce(() => {
      const { current } = installed;
      if (!current.ended && current.reachBottom()) reachBottom.current?.();
    }, 500),
  }));

  return (
    <View style={[styles.page, { backgroundColor: page.backgroundColor }, style]}>
      <FlatList
        data={page.blocks}
        renderItem={drawBlock}
        keyExtractor={keyOf}
        initialNumToRender={6}
        maxToRenderPerBatch={4}
        windowSize={30}
        viewabilityConfig={anyPart}
        onViewableItemsChanged={listeners.see}
        onEndReached={listeners.reachEnd}
        onEndReachedThreshold={0.1}
        onScroll={onScroll}
        scrollEventThrottle={16}
        refreshControl={refreshControl}
        showsVerticalScrollIndicator={false}
        ListHeaderComponent={ListHeaderComponent}
        ListFooterComponent={ListFooterComponent}
        ListEmptyComponent={ListEmptyComponent}
        style={styles.list}
        contentContainerStyle={[{ paddingBottom }, contentContainerStyle]}
      />
    </View>
  );
}

const drawBlock = ({ item }: { item: PageBlock }) => <BlockView block={item} />;
const keyOf = (block: PageBlock) => block.key;
const anyPart = { itemVisiblePercentThreshold: 0 };

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flex: 1 },
});
