import { type ReactElement, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
import { useBottomSpace } from '@/components/useBottomSpace';
import { primaryBackgroundColor } from '@/config/config';

/** The rows of a list, told by their place, whatever they are of. */
export interface Rows {
  count: number;
  keyOf: (place: number) => string;
  draw: (place: number) => ReactElement | null;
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
  const [headerHeight, setHeaderHeight] = useState(0);
  const [height, setHeight] = useState(0);
  const above = header ? headerHeight : 0;
  const shown = useRef(contentKey);
  const target = useRef<number>(undefined);

  // Where the tabs were at the top they stay there, with the new list right below them.
  useLayoutEffect(() => {
    if (shown.current === contentKey) return;
    shown.current = contentKey;
    target.current = offset.current >= above ? above : 0;
    list.current?.scrollToOffset({ offset: target.current, animated: false });
  }, [contentKey, above]);

  const settle = () => {
    if (target.current !== undefined)
      list.current?.scrollToOffset({ offset: target.current, animated: false });
    target.current = undefined;
  };

  const draw = (place: number) => {
    if (place === 0) return <View style={styles.tabs}>{tabs}</View>;
    const content = place === 1 ? head : rows.count === 0 ? empty : rows.draw(place - ABOVE);
    return <View style={[styles.row, place === 1 && styles.head]}>{content}</View>;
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
      ListHeaderComponent={
        <View onLayout={event => setHeaderHeight(event.nativeEvent.layout.height)}>{header}</View>
      }
      stickyHeaderIndices={[1]}
      initialNumToRender={12}
      // A few at a time: a row has much in it, and the finger must never wait.
      maxToRenderPerBatch={4}
      windowSize={5}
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
      contentContainerStyle={{ paddingBottom, minHeight: headerHeight + height }}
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
