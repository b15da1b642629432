import { useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, Platform } from 'react-native';

/** For a page under a head that makes room as the member scrolls. */
export interface PageScroll {
  coveredTop: number;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/** Follows the scroll of whichever page is in view. */
export function useCollapsing(coveredTop: number) {
  const offset = useState(() => new Animated.Value(0))[0];
  const offsets = useRef<number[]>([]);
  const current = useRef(0);

  return {
    offset,
    page: (index: number): PageScroll => ({
      coveredTop,
      onScroll({ nativeEvent }) {
        const { y } = nativeEvent.contentOffset;
        offsets.current[index] = y;
        if (index === current.current) offset.setValue(y);
      },
    }),
    turnTo(index: number) {
      current.current = index;
      const toValue = offsets.current[index] ?? 0;
      Animated.timing(offset, { toValue, duration: 200, useNativeDriver: Platform.OS !== 'web' }).start();
    },
  };
}
