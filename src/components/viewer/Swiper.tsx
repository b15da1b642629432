import { Children, type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import { useReducedMotion } from '@/components/useReducedMotion';
import { followingPage, isNear } from './carousel';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;

interface SwiperProps extends ViewProps {
  /** By default as wide as the window. */
  width?: number;
  /** By default as high as its highest page. */
  height?: number;
  /** Keeps this room at both sides of a page, where its neighbours show. */
  inset?: number;
  /** The first page; a later change moves there. */
  index?: number;
  scrollEnabled?: boolean;
  autoplay?: boolean;
  /** Seconds. */
  autoplayTimeout?: number;
  /** True turns forward. */
  autoplayDirection?: boolean;
  /** Lets the automatic turn go on from one end at the other. */
  loop?: boolean;
  /** Draws only the pages near the current one. */
  loadMinimal?: boolean;
  loadMinimalSize?: number;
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
  onMomentumScrollEnd?: (event: ScrollEvent, state: { index: number; total: number }) => void;
}

/** A carousel: one page for each child. */
export function Swiper({
  children,
  style,
  width: given,
  height,
  inset = 0,
  index = 0,
  scrollEnabled = true,
  autoplay = false,
  autoplayTimeout = 2.5,
  autoplayDirection = true,
  loop = false,
  loadMinimal = false,
  loadMinimalSize = 1,
  loadMinimalLoader,
  removeClippedSubviews = true,
  showsPagination = true,
  dotColor = 'rgba(0,0,0,.2)',
  activeDotColor = '#007aff',
  dotStyle,
  activeDotStyle,
  paginationStyle,
  onIndexChanged,
  onMomentumScrollEnd,
  ...rest
}: SwiperProps) {
  const window = useWindowDimensions();
  const width = given ?? window.width;
  const pages = Children.toArray(children);
  const count = pages.length;
  const step = width - 2 * inset;
  const view = useRef<ComponentRef<typeof ScrollView>>(null);
  const [selected, setSelected] = useState(index);
  const current = Math.max(0, Math.min(selected, count - 1));
  const [dragged, setDragged] = useState(false);
  const placed = useRef(false);

  // Only a step to a neighbour is animated: the pages on a longer way would count as selected.
  const turnTo = (page: number) =>
    view.current?.scrollTo({ x: page * step, animated: Math.abs(page - current) === 1 });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another index moves the view
  useEffect(() => {
    if (index !== current && index >= 0 && index < count) turnTo(index);
  }, [index]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another width moves the pages
  useEffect(() => {
    view.current?.scrollTo({ x: current * step, animated: false });
  }, [step]);

  const still = useReducedMotion();
  const plays = autoplay && !still && scrollEnabled && count > 1 && !dragged;
  const next = followingPage({ current, count, forward: autoplayDirection, loop });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each page stays for the whole time
  useEffect(() => {
    if (!plays || next === current) return;
    const timer = setTimeout(() => turnTo(next), autoplayTimeout * 1000);
    return () => clearTimeout(timer);
  }, [plays, current, next, autoplayTimeout]);

  const follow = (event: ScrollEvent) => {
    const position = event.nativeEvent.contentOffset.x / step;
    const page = Math.round(position);
    if (page === current || Math.abs(position - page) > 0.05 || page < 0 || page >= count) return;
    setSelected(page);
    onIndexChanged?.(page);
    onMomentumScrollEnd?.(event, { index: page, total: count });
  };
  const placeFirst = () => {
    if (!placed.current && index > 0) view.current?.scrollTo({ x: index * step, animated: false });
    placed.current = true;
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
        contentOffset={{ x: index * step, y: 0 }}
        onContentSizeChange={placeFirst}
        scrollEnabled={scrollEnabled && count > 1}
        showsHorizontalScrollIndicator={false}
        overScrollMode="always"
        scrollEventThrottle={16}
        onScroll={follow}
        onScrollBeginDrag={() => setDragged(true)}
        onScrollEndDrag={() => setDragged(false)}
      >
        {pages.map((page, at) => {
          const drawn = !loadMinimal || isNear({ page: at, current, count, reach: loadMinimalSize, loop });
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
