/*
 * Lays the pictures side by side on one strip and turns gestures into shared values that move it.
 * A pan settles on one axis until the finger lifts: it slides the strip, pulls it down or shifts a
 * zoomed picture. The gesture callbacks are worklets that write `position`, `down` and the zoom's
 * values directly, while `scheduleOnRN` takes a new page, a tap or a close back to React.
 * `current` decides which photos are mounted and which one the single shared zoom applies to.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import {
  GestureDetector,
  useCompetingGestures,
  useExclusiveGestures,
  useLongPressGesture,
  usePanGesture,
  useSimultaneousGestures,
  useTapGesture,
} from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useZoom } from './useZoom';
import { ZoomPhoto } from './ZoomPhoto';
import { pageAfterSwipe } from './zoom';

interface ZoomGalleryProps {
  uris: string[];
  /** The picture shown first. */
  index?: number;
  /** Loads the pictures beside the one shown. */
  preload?: boolean;
  onIndexChange?: (index: number) => void;
  onTap: () => void;
  onLongPress?: () => void;
  onSwipeDown?: () => void;
}

interface Swipe {
  from: number;
  /** What it moves: the pages, the whole view down, or the zoomed picture. Known once the finger has moved. */
  axis?: 'x' | 'y' | 'picture';
}

/**
 * Room between two pages. It counts in the page width, so in a view 380 wide page 2 lies at 800.
 */
const GAP = 20;
const FAR_DOWN = 120;

/** Pictures on black that the member swipes through and zooms. */
export function ZoomGallery(props: ZoomGalleryProps) {
  const { uris, index = 0, preload = true, onIndexChange, onTap, onLongPress, onSwipeDown } = props;
  const view = useWindowDimensions();
  const pageWidth = view.width + GAP;
  // An index of 9 among three pictures starts at 2, and an empty list at 0. Only the first render
  // reads `index`; a later change doesn't turn the page.
  const [current, setCurrent] = useState(() => Math.min(Math.max(0, index), Math.max(0, uris.length - 1)));
  /** Which page the view stands at; between two while the member swipes. */
  const position = useSharedValue(current);
  const down = useSharedValue(0);
  const swipe = useSharedValue<Swipe>({ from: current });
  const zoom = useZoom(view);
  // Each by itself: what the gestures name is copied to their thread, and may not change afterwards.
  const { scale, x, y, settle } = zoom;
  const count = uris.length;

  // A swipe that falls back to its own page ends here, so `onIndexChange` hears of real turns
  // only.
  const turnTo = (page: number) => {
    if (page === current) return;
    setCurrent(page);
    onIndexChange?.(page);
  };
  const close = () => onSwipeDown?.();
  const closes = onSwipeDown !== undefined;

  const pan = usePanGesture({
    maxPointers: 1,
    onActivate: () => {
      'worklet';
      // The strip may still be sliding when a new pan begins, so `from` can lie between two pages.
      // A zoomed picture claims the pan at once; otherwise the axis waits for the first movement.
      swipe.set({ from: position.get(), axis: scale.get() > 1 ? 'picture' : undefined });
    },
    onUpdate: event => {
      'worklet';
      const { from } = swipe.get();
      const [alongX, alongY] = [Math.abs(event.translationX), Math.abs(event.translationY)];
      if (alongX + alongY === 0) return;
      // 3 across and 8 down gives 'y'; a tie gives 'x'. Once stored, the axis holds even if the
      // finger changes direction.
      const axis = swipe.get().axis ?? (alongY > alongX ? 'y' : 'x');
      if (!swipe.get().axis) swipe.set({ from, axis });
      if (axis === 'picture') {
        // Adds only the change since the last event, because `x` and `y` keep what earlier pans
        // left there.
        x.set(x.get() + event.changeX);
        y.set(y.get() + event.changeY);
      } else if (axis === 'x') {
        const to = from - event.translationX / pageWidth;
        // How far the strip would leave its ends; 70% of that is taken back. With three pages, a
        // pull to 2.5 is 0.5 beyond and stands at 2.15.
        const beyond = Math.min(0, to) + Math.max(0, to - (count - 1));
        position.set(to - beyond * 0.7);
      } else if (closes) {
        down.set(Math.max(0, event.translationY));
      }
    },
    onDeactivate: event => {
      'worklet';
      const { axis, from } = swipe.get();
      if (axis === 'picture') return settle();
      if (axis === 'y') {
        // Beyond the limit `down` keeps its value, so the strip doesn't spring back while the
        // caller closes the view.
        if (closes && event.translationY > FAR_DOWN) scheduleOnRN(close);
        else down.set(withTiming(0));
        return;
      }
      // In pages, with the sign turned: a finger that goes 100 to the left on a page 400 wide has
      // moved 0.25 forward.
      const moved = -event.translationX / pageWidth;
      const page = pageAfterSwipe(from, moved, -event.velocityX / pageWidth, count);
      position.set(withTiming(page, { duration: 220 }));
      // Sent while the slide still runs, so the next neighbour can mount before the strip comes to
      // rest.
      scheduleOnRN(turnTo, page);
    },
  });
  const tap = useTapGesture({
    maxDistance: 10,
    onActivate: () => {
      'worklet';
      scheduleOnRN(onTap);
    },
  });
  const longPress = useLongPressGesture({
    enabled: onLongPress !== undefined,
    onActivate: () => {
      'worklet';
      if (onLongPress) scheduleOnRN(onLongPress);
    },
  });
  const moves = useSimultaneousGestures(zoom.pinch, pan);
  // Pinch and pan may run together, but once they or a long press activate, the rest is cancelled.
  // A single tap waits until a double tap is ruled out, or the first touch of one would already
  // call `onTap`.
  const gestures = useCompetingGestures(moves, longPress, useExclusiveGestures(zoom.doubleTap, tap));

  // Pulled down 200 in a view 800 high, the black fades to 0.75; it stops at 0.3.
  const ground = useAnimatedStyle(() => ({ opacity: 1 - Math.min(0.7, down.get() / view.height) }));
  const strip = useAnimatedStyle(() => ({
    transform: [{ translateX: -position.get() * pageWidth }, { translateY: down.get() }],
  }));
  return (
    <View style={StyleSheet.absoluteFill}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.ground, ground]} />
      <GestureDetector gesture={gestures}>
        <View style={[StyleSheet.absoluteFill, styles.window]} collapsable={false}>
          <Animated.View style={[StyleSheet.absoluteFill, strip]}>
            {uris.map(
              (uri, page) =>
                Math.abs(page - current) <= (preload ? 1 : 0) && (
                  <ZoomPhoto
                    key={`${page} ${uri}`}
                    uri={uri}
                    left={page * pageWidth}
                    zoom={zoom}
                    isCurrent={page === current}
                  />
                ),
            )}
          </Animated.View>
        </View>
      </GestureDetector>
    </View>
  );
}

const styles = StyleSheet.create({
  ground: { backgroundColor: '#000' },
  window: { overflow: 'hidden' },
});
