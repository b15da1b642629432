/*
 * Shows its children as pages of a carousel that turns by timer or by call, with an indicator over
 * it. `current` follows the carousel: when it comes to rest on a page, settle stores the index and
 * then tells the owner. The timer and `swipeTo` only ask the carousel to move, through its ref,
 * while a new `defaultIndex` also sets `current` at once. The indicator is drawn from the number
 * of pages and `current`.
 */
import { Children, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Carousel, type CarouselItemAnimation, type CarouselRef } from 'react-native-reanimated-carousel';
import { PageIndicator, type PageIndicatorProps } from './PageIndicator';

interface SwiperProps {
  ref?: Ref<{ swipeTo(index: number): void }>;
  width: number;
  height: number;
  /** The pages turn by themselves only: a finger does not move them. */
  autoplay?: boolean;
  autoplayInterval?: number;
  loop?: boolean;
  scrollAnimationDuration?: number;
  customAnimation?: CarouselItemAnimation;
  defaultIndex?: number;
  /** Of the indicator. */
  direction?: 'horizontal' | 'vertical';
  /** From there to a horizontal indicator. */
  bottom?: number;
  pageIndicatorEnabled?: boolean;
  indicatorProps?: PageIndicatorProps;
  indicatorStyle?: StyleProp<ViewStyle>;
  indicator?: (total: number, current: number) => ReactNode;
  renderPagination?: (current: number) => ReactNode;
  onIndexChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

function Pages({ ref, width, height, defaultIndex = 0, customAnimation, style, ...props }: SwiperProps) {
  const { autoplay = false, autoplayInterval = 3000, loop = false, scrollAnimationDuration } = props;
  // toArray drops null, undefined and booleans, so a child left out by a condition does not count
  // as a page.
  const pages = Children.toArray(props.children);
  const carousel = useRef<CarouselRef>(null);
  const [current, setCurrent] = useState(defaultIndex);

  // Runs after mounting too, and jumps without animation. `current` is set directly rather than
  // through settle, so `onIndexChange` is not called from here.
  useEffect(() => {
    carousel.current?.scrollTo({ index: defaultIndex, animated: false });
    setCurrent(defaultIndex);
  }, [defaultIndex]);

  // The carousel's own timer begins anew at each draw.
  const turns = autoplay && pages.length > 1;
  // Depends on plain values only, so a new draw with the same ones leaves the timer running; a
  // change of either clears it and, if turning is still wanted, starts another.
  useEffect(() => {
    if (!turns) return;
    const timer = setInterval(() => carousel.current?.next(), autoplayInterval);
    return () => clearInterval(timer);
  }, [turns, autoplayInterval]);

  function settle(index: number) {
    setCurrent(index);
    props.onIndexChange?.(index);
  }

  useImperativeHandle(ref, () => ({
    swipeTo: index => carousel.current?.scrollTo({ index, animated: true }),
  }));

  return (
    <View style={style}>
      <Carousel
        ref={carousel}
        data={pages}
        renderItem={({ item }) => <Item>{item}</Item>}
        defaultIndex={defaultIndex}
        itemSize={width}
        style={{ width, height }}
        loop={loop}
        scrollEnabled={false}
        animation={
          scrollAnimationDuration ? { type: 'timing', duration: scrollAnimationDuration } : undefined
        }
        onSnapToItem={settle}
        {...(customAnimation && { itemAnimation: customAnimation })}
      />
      <Indicator {...props} total={pages.length} current={current} height={height} width={width} />
    </View>
  );
}

function Indicator(props: SwiperProps & { total: number; current: number }) {
  const { total, current, direction = 'horizontal', bottom = 30, indicator, renderPagination } = props;
  // With a width of 300 the horizontal box starts 150 from the left and 30 above the bottom edge;
  // `indicatorStyle` comes after this and can move it.
  const place: ViewStyle =
    direction === 'vertical' ? { right: 6, top: props.height / 2 } : { bottom, left: props.width / 2 };
  const box = [{ position: 'absolute' } as const, place, props.indicatorStyle];

  // The order of these cases decides: `renderPagination` wins even for a single page or with the
  // indicator disabled.
  if (renderPagination) return <View style={box}>{renderPagination(current)}</View>;
  if (total < 2 || props.pageIndicatorEnabled === false) return null;
  // Returned without the box, so it has to place itself.
  if (indicator) return indicator(total, current);
  return (
    <View style={box}>
      <PageIndicator {...props.indicatorProps} total={total} current={current} direction={direction} />
    </View>
  );
}

const Item = ({ children }: { children?: ReactNode }) => children;

export const Swiper = Object.assign(Pages, { Item });
