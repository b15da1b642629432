import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { type PanGestureConfig, usePanGesture } from 'react-native-gesture-handler';
import type Animated from 'react-native-reanimated';
import {
  cancelAnimation,
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
  withDecay,
} from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';
import {
  type ColumnRequest,
  clampOffset,
  columnOffset,
  hintMask,
  LEFT_HINT,
  RIGHT_HINT,
} from './horizontalOffset';

/** Points a second below which a released header stays where it is. */
const FLING_SPEED = 60;
/** Milliseconds after which a finger that has not moved lies still. */
const REST = 100;
/** A finger that goes this far up or down first scrolls the page instead. */
const SIDEWAYS: [number, number] = [-8, 8];

/**
 * Keeps a header strip and the scroll view below it at one offset, whichever of them the member moves.
 * All of it runs beside the gestures on the UI thread; only the edge hints reach the screen.
 */
export function useSyncedHorizontalScroll() {
  const bodyRef = useAnimatedRef<Animated.ScrollView>();
  const scrollX = useSharedValue(0);
  const layoutWidth = useSharedValue(0);
  const contentWidth = useSharedValue(0);
  /** While set, the body follows, and its scroll reports only echo the header. */
  const headerDrivesBody = useSharedValue(false);
  const pendingColumn = useSharedValue<ColumnRequest | null>(null);
  const dragStart = useSharedValue(0);
  const movedAt = useSharedValue(0);
  const [mask, setMask] = useState(0);

  const largest = () => {
    'worklet';
    return contentWidth.get() - layoutWidth.get();
  };
  const moveBody = (offset: number) => {
    'worklet';
    scrollX.set(offset);
    scrollTo(bodyRef, offset, 0, false);
  };
  const endHeaderLead = () => {
    'worklet';
    if (!headerDrivesBody.get()) return;
    headerDrivesBody.set(false);
    // The last step may not have reached the body yet.
    scrollTo(bodyRef, scrollX.get(), 0, false);
  };
  const letBodyLead = () => {
    'worklet';
    cancelAnimation(scrollX);
    endHeaderLead();
  };
  const showPendingColumn = () => {
    'worklet';
    const column = pendingColumn.get();
    if (!column || layoutWidth.get() <= 0 || contentWidth.get() <= 0) return;
    pendingColumn.set(null);
    moveBody(columnOffset(column, layoutWidth.get(), contentWidth.get()));
  };
  const measure = (width: typeof layoutWidth, points: number) => {
    'worklet';
    width.set(points);
    const offset = clampOffset(scrollX.get(), largest());
    if (offset !== scrollX.get()) letBodyLead();
    moveBody(offset);
    showPendingColumn();
  };
  const showColumn = (column: ColumnRequest) => {
    'worklet';
    letBodyLead();
    pendingColumn.set(column);
    showPendingColumn();
  };
  const touchBody = () => {
    'worklet';
    letBodyLead();
    pendingColumn.set(null);
  };
  const bodyScrollHandler = useAnimatedScrollHandler({
    onBeginDrag: touchBody,
    onScroll: event => {
      if (!headerDrivesBody.get()) scrollX.set(clampOffset(event.contentOffset.x, largest()));
    },
    onMomentumBegin: () => {
      headerDrivesBody.set(false);
    },
    onMomentumEnd: event => {
      scrollX.set(clampOffset(event.contentOffset.x, largest()));
    },
  });

  // A gesture with another configuration would lose the finger that moves it.
  const headerPan: PanGestureConfig = {
    activeOffsetX: SIDEWAYS,
    failOffsetY: SIDEWAYS,
    /** A finger on a gliding header stops it. */
    onBegin: () => {
      'worklet';
      letBodyLead();
    },
    onActivate: event => {
      'worklet';
      headerDrivesBody.set(true);
      pendingColumn.set(null);
      dragStart.set(scrollX.get() + event.translationX);
    },
    onUpdate: event => {
      'worklet';
      headerDrivesBody.set(true);
      movedAt.set(Date.now());
      scrollX.set(clampOffset(dragStart.get() - event.translationX, largest()));
    },
    onDeactivate: event => {
      'worklet';
      // Browsers report the speed of the last move, however long the finger has rested since.
      const speed = Date.now() - movedAt.get() > REST ? 0 : Math.abs(event.velocityX);
      if (event.canceled || largest() <= 0 || speed < FLING_SPEED) {
        endHeaderLead();
        return;
      }
      const glide = { velocity: -event.velocityX, clamp: [0, largest()] as [number, number] };
      scrollX.set(
        withDecay(glide, finished => {
          // Whoever stops a glide says itself who leads from there.
          if (finished) endHeaderLead();
        }),
      );
    },
  };
  const headerPanGesture = usePanGesture(headerPan);

  useAnimatedReaction(
    () => scrollX.get(),
    offset => {
      if (headerDrivesBody.get()) scrollTo(bodyRef, offset, 0, false);
    },
  );
  useAnimatedReaction(
    () => hintMask(scrollX.get(), layoutWidth.get(), contentWidth.get()),
    (next, last) => {
      if (next !== last) scheduleOnRN(setMask, next);
    },
  );

  const headerContentStyle = useAnimatedStyle(() => ({ transform: [{ translateX: -scrollX.get() }] }));

  return {
    onLayout: (event: LayoutChangeEvent) =>
      scheduleOnUI(measure, layoutWidth, event.nativeEvent.layout.width),
    onContentSizeChange: (width: number) => scheduleOnUI(measure, contentWidth, width),
    scrollToItem: (index: number, step: number, width: number) =>
      scheduleOnUI(showColumn, { index, step, width }),
    scrollViewProps: {
      horizontal: true,
      bounces: false,
      directionalLockEnabled: true,
      overScrollMode: 'never' as const,
      showsHorizontalScrollIndicator: false,
      scrollEventThrottle: 16,
      // Browsers report no begin of a drag.
      onTouchStart: () => scheduleOnUI(letBodyLead),
    },
    bodyRef,
    bodyScrollHandler,
    headerContentStyle,
    headerPanGesture,
    hint: { left: (mask & LEFT_HINT) !== 0, right: (mask & RIGHT_HINT) !== 0 },
  };
}

export type SyncedHorizontalScroll = ReturnType<typeof useSyncedHorizontalScroll>;
