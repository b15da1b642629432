import { type ReactElement, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { FlatList, type HostInstance, type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useBottomSpace } from '@/components/useBottomSpace';
import { primaryBackgroundColor } from '@/config/config';

/** The rows of a list, told by their place, whatever they are of. */
export interface Rows {
  count: number;
  keyOf: (place: number) => string;
  draw: (place: number) => ReactElement | null;
  /** The key of the one that plays: where the member has tapped it, it stays in view. */
  playing?: string;
}

export const rowsOf = <Item,>(
  items: readonly Item[],
  keyOf: (item: Item, place: number) => string,
  draw: (item: Item, place: number) => ReactElement,
): Rows => {
  const at = <Result,>(place: number, read: (item: Item, place: number) => Result) => {
    const item = items[place];
    return item === undefined ? undefined : read(item, place);
  };
  return {
    count: items.length,
    keyOf: place => at(place, keyOf) ?? String(place),
    draw: place => at(place, draw) ?? null,
  };
};

interface Props {
  /** Scrolls away above the tabs. */
  header?: ReactElement;
  /** Stays in view. */
  tabs: ReactNode;
  /** Stands above the rows and scrolls with them. */
  head: ReactNode;
  rows: Rows;
  /** In place of rows. */
  empty: ReactNode;
  /** Another key is another list. */
  contentKey: string;
}

const ABOVE = 2;

/** One list for all tabs, so that what stands above them stays as it is when they change. */
export function LibraryList({ header, tabs, head, rows, empty, contentKey }: Props) {
  const list = useRef<FlatList<number>>(null);
  const paddingBottom = useBottomSpace();
  const offset = useRef(0);
  // It is known while the header is away, too.
  const [headerHeight, setHeaderHeight] = useState<number>();
  const [height, setHeight] = useState(0);
  const hasHeader = header !== undefined;
  const above = (hasHeader && headerHeight) || 0;
  const shown = useRef({ contentKey, hasHeader, headerIsBack: false });
  const target = useRef<number>(undefined);
  const playing = useRef<HostInstance>(null);
  const tabsHeight = useRef(0);

  // Where the tabs were at the top they stay there, with the new list right below them.
  useLayoutEffect(() => {
    const before = shown.current;
    if (before.contentKey !== contentKey) {
      const headerIsBack = hasHeader && !before.hasHeader;
      shown.current = { contentKey, hasHeader, headerIsBack };
      target.current = headerIsBack || offset.current >= above ? above : 0;
    } else if (before.headerIsBack) {
      // While it was away, other music has changed its height.
      before.headerIsBack = false;
      target.current = above;
    } else return;
    list.current?.scrollToOffset({ offset: target.current, animated: false });
  }, [contentKey, above, hasHeader]);

  const settle = () => {
    if (target.current !== undefined)
      list.current?.scrollToOffset({ offset: target.current, animated: false });
    target.current = undefined;
  };

  /** The cover and the controls have come above it: they lie over it, or have pushed it out of sight. */
  const keepInView = (grown: number) =>
    playing.current?.measureInWindow((_left, top, _width, rowHeight) =>
      list.current?.getNativeScrollRef()?.measureInWindow((_left, listTop) => {
        // The member has scrolled on from it before it played.
        if (top < listTop || top > listTop + height + grown + tabsHeight.current) return;
        const covered = listTop + tabsHeight.current - top;
        const below = top + rowHeight + paddingBottom - listTop - height;
        const by = covered > 0 ? -covered : Math.max(0, below);
        list.current?.scrollToOffset({ offset: offset.current + by, animated: false });
      }),
    );

  const measureHeader = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    if (!hasHeader) return;
    setHeaderHeight(layout.height);
    const grown = layout.height - (headerHeight ?? layout.height);
    if (grown > 0) requestAnimationFrame(() => keepInView(grown));
  };

  const draw = (place: number) => {
    if (place === 0) {
      return (
        <View
          onLayout={event => {
            tabsHeight.current = event.nativeEvent.layout.height;
          }}
          style={styles.tabs}
        >
          {tabs}
        </View>
      );
    }
    const content = place === 1 ? head : rows.count === 0 ? empty : rows.draw(place - ABOVE);
    const plays = place >= ABOVE && rows.playing !== undefined && rows.keyOf(place - ABOVE) === rows.playing;
    return (
      <View ref={plays ? playing : undefined} style={[styles.row, place === 1 && styles.head]}>
        {content}
      </View>
    );
  };

  const places = Array.from({ length: Math.max(1, rows.count) + ABOVE }, (_, place) => place);
  return (
    <FlatList
      ref={list}
      // The fields stand low on the screen, where the keyboard comes.
      renderScrollComponent={props => <KeyboardAwareScrollView {...props} bottomOffset={16} />}
      data={places}
      keyExtractor={place =>
        place < ABOVE ? `above ${place}` : rows.count ? rows.keyOf(place - ABOVE) : 'none'
      }
      renderItem={({ item }) => draw(item)}
      ListHeaderComponent={<View onLayout={measureHeader}>{header}</View>}
      stickyHeaderIndices={[1]}
      initialNumToRender={12}
      // A few at a time: a row has much in it, and the finger must never wait.
      maxToRenderPerBatch={4}
      windowSize={5}
      onScrollBeginDrag={() => {
        target.current = undefined;
      }}
      onScroll={event => {
        offset.current = event.nativeEvent.contentOffset.y;
      }}
      scrollEventThrottle={16}
      onLayout={event => setHeight(event.nativeEvent.layout.height)}
      onContentSizeChange={settle}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
      showsVerticalScrollIndicator={false}
      // A short list too can be scrolled until the tabs stand at the top.
      contentContainerStyle={{ paddingBottom, minHeight: above + height }}
      style={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  // What scrolls beneath them stays hidden.
  tabs: { backgroundColor: primaryBackgroundColor },
  row: { paddingHorizontal: 16 },
  head: { minHeight: 12 },
});
