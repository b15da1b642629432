import { Children, type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { windowWidth } from '@/utils/windowSize';
import { followingPage, isNear } from './carousel';

interface SwiperProps extends ViewProps {
  width?: number;
  height?: number;
  /** Keeps this room at both sides of a page, where its neighbours show. */
  inset?: number;
  autoplay?: boolean;
  /** Seconds. */
  autoplayTimeout?: number;
  /** Lets the automatic turn go on from one end at the other. */
  loop?: boolean;
  /** Draws only the pages near the current one. */
  loadMinimal?: boolean;
  /** Stands in the place of the others. */
  loadMinimalLoader?: ReactNode;
  removeClippedSubviews?: boolean;
  showsPagination?: boolean;
  dotColor?: string;
  activeDotColor?: string;
  dotStyle?: StyleProp<ViewStyle>;
  activeDotStyle?: StyleProp<ViewStyle>;
  paginationStyle?: StyleProp<ViewStyle>;
  onIndexChanged?: (index: number) => void;
}

/** A carousel: one page for each child. */
export function Swiper({
  children,
  style,
  width = windowWidth,
  height = 240,
  inset = 0,
  autoplay = false,
  autoplayTimeout = 2.5,
  loop = false,
  loadMinimal = false,
  loadMinimalLoader,
  removeClippedSubviews = true,
  showsPagination = true,
  dotColor = 'rgba(0,0,0,.2)',
  activeDotColor = '#007aff',
  dotStyle,
  activeDotStyle,
  paginationStyle,
  onIndexChanged,
  ...rest
}: SwiperProps) {
  const pages = Children.toArray(children);
  const count = pages.length;
  const step = width - 2 * inset;
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  const [selected, setSelected] = useState(0);
  const current = Math.max(0, Math.min(selected, count - 1));
  const [dragged, setDragged] = useState(false);

  // Only a step to a neighbour is animated: the pages on a longer way would count as selected.
  const turnTo = (page: number) =>
    view.current?.scrollTo({ x: page * step, animated: Math.abs(page - current) === 1 });

  const plays = autoplay && count > 1 && !dragged;
  const next = followingPage({ current, count, loop });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page stays for the whole time
  useEffect(() => {
    if (!plays || next === current) return;
    const timer = setTimeout(() => turnTo(next), autoplayTimeout * 1000);
    return () => clearTimeout(timer);
  }, [plays, current, next, autoplayTimeout]);

  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = event.nativeEvent.contentOffset.x / step;
    const page = Math.round(position);
    if (page === current || Math.abs(position - page) > 0.05 || page < 0 || page >= count) return;
    setSelected(page);
    onIndexChanged?.(page);
  };

  const size = { width, height };
  return (
    <View {...rest} style={[size, style]}>
      <ScrollView
        ref={view}
        horizontal
        pagingEnabled
        snapToInterval={inset ? step : undefined}
        decelerationRate={inset ? 'fast' : undefined}
        style={size}
        contentContainerStyle={{ paddingRight: 2 * inset }}
        scrollEnabled={count > 1}
        showsHorizontalScrollIndicator={false}
        overScrollMode="always"
        scrollEventThrottle={16}
        onScroll={follow}
        onScrollBeginDrag={() => setDragged(true)}
        onScrollEndDrag={() => setDragged(false)}
      >
        {pages.map((page, at) => {
          const drawn = !loadMinimal || isNear({ page: at, current, count, loop });
          return (
            <View
              key={at}
              style={[{ left: inset, width: step, height }, removeClippedSubviews && styles.clipped]}
            >
              {drawn ? page : loadMinimalLoader}
            </View>
          );
        })}
      </ScrollView>
      {showsPagination && count > 1 && (
        <View style={[styles.dots, { width }, paginationStyle]}>
          {pages.map((_, at) => (
            <View
              key={at}
              style={[
                styles.dot,
                dotStyle,
                at === current && [styles.dot, activeDotStyle],
                { backgroundColor: at === current ? activeDotColor : dotColor },
              ]}
            />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  clipped: { overflow: 'hidden' },
  dots: {
    position: 'absolute',
    bottom: 10,
    flexDirection: 'row',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  dot: { width: 8, height: 8, borderRadius: 4, margin: 3 },
});
