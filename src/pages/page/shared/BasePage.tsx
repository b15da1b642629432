import { useIsFocused } from '@react-navigation/native';
import { type ReactElement, use, useEffect, useState } from 'react';
import {
  Animated,
  FlatList,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  Platform,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { RowCell } from '@/components/list/RowCell';
import { useEndInView } from '@/components/list/useEndInView';
import { useBottomSpace } from '@/components/useBottomSpace';
import { useRefreshControl } from '@/components/useRefreshControl';
import { primaryBackgroundColor } from '@/config/config';
import type { PageRecord } from '@/services/pageRecords';
import { isDarkColor } from '@/theme/ground';
import { DarkGround } from '@/theme/look';
import { debounce } from '@/utils/debounce';
import { useLatest } from '@/utils/latest';
import { BlockView } from '../renderer/BlockView';
import { FloatingSearch } from '../renderer/FloatingSearch';
import { InstalledPage, type PageBlock } from '../renderer/installedPage';
import { useForegroundReturn } from '../renderer/useForegroundReturn';

export interface BasePageProps {
  /** Another record takes the place of the one before. */
  page?: Partial<PageRecord>;
  /** Fetches the page anew: when the member pulls it down or comes back to the app after a while. */
  onPullDownRefresh?: () => Promise<unknown>;
  /** `false` offers no pull. */
  pullDownRefresh?: boolean;
  onReachBottom?: () => void;
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  /** Loads all blocks at once, not only those near the view. */
  eager?: boolean;
  /** It stands in a tab of another page, which is pulled and comes back to the app on its own. */
  inTab?: boolean;
  /** Keeps the way to the goods search over the top of the page. */
  search?: boolean;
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
  page: record = NO_PAGE,
  onPullDownRefresh = async () => undefined,
  pullDownRefresh = true,
  onReachBottom,
  onScroll,
  inTab = false,
  eager = inTab,
  search = false,
  hidden = false,
  ListHeaderComponent,
  ListFooterComponent,
  ListEmptyComponent,
  style,
  contentContainerStyle,
}: BasePageProps) {
  const [page, setPage] = useState(() => new InstalledPage(record, undefined, eager));
  if (page.record !== record) setPage(new InstalledPage(record, page, eager));
  useEffect(() => () => page.end(), [page]);

  const dark = isDarkColor(page.backgroundColor, use(DarkGround));
  const paddingBottom = useBottomSpace(0);
  const refreshControl = useRefreshControl(pullDownRefresh && !inTab ? onPullDownRefresh : undefined);
  useForegroundReturn(() => inTab || void onPullDownRefresh());
  const [scrolled] = useState(() => new Animated.Value(0));

  // Android gives the memory of pictures that nobody sees to the screen in front.
  const covered = !useIsFocused() && Platform.OS === 'android';
  useEffect(() => page.cover(hidden || covered), [page, hidden, covered]);

  const latest = useLatest({ page, onReachBottom });
  const [listeners] = useState(() => ({
    see: ({ viewableItems }: { viewableItems: { item: PageBlock }[] }) =>
      latest.current.page.see(viewableItems.map(({ item }) => item.place)),
    reachEnd: debounce(() => {
      const { current } = latest;
      if (!current.page.ended && current.page.reachBottom()) current.onReachBottom?.();
    }, 500),
  }));

  const { onScroll: follow, ...measures } = useEndInView(listeners.reachEnd);

  return (
    <DarkGround value={dark}>
      <View style={[styles.page, { backgroundColor: page.backgroundColor }, style]}>
        <FlatList
          data={page.blocks}
          renderItem={drawBlock}
          keyExtractor={keyOf}
          CellRendererComponent={RowCell}
          initialNumToRender={eager ? page.blocks.length : 6}
          maxToRenderPerBatch={2}
          windowSize={15}
          viewabilityConfig={anyPart}
          onViewableItemsChanged={listeners.see}
          onEndReached={listeners.reachEnd}
          onEndReachedThreshold={0.1}
          onScroll={event => {
            if (search) scrolled.setValue(event.nativeEvent.contentOffset.y);
            follow(event);
            onScroll?.(event);
          }}
          scrollEventThrottle={16}
          {...measures}
          refreshControl={refreshControl}
          showsVerticalScrollIndicator={false}
          ListHeaderComponent={ListHeaderComponent}
          ListFooterComponent={ListFooterComponent}
          ListEmptyComponent={ListEmptyComponent}
          style={styles.list}
          contentContainerStyle={[{ paddingBottom }, contentContainerStyle]}
        />
        {search && !inTab && <FloatingSearch scrolled={scrolled} />}
      </View>
    </DarkGround>
  );
}

const NO_PAGE = { background_color: primaryBackgroundColor };

const drawBlock = ({ item }: { item: PageBlock }) => <BlockView block={item} />;
const keyOf = (block: PageBlock) => block.key;
const anyPart = { itemVisiblePercentThreshold: 0 };

const styles = StyleSheet.create({
  page: { flex: 1 },
  list: { flex: 1 },
});
