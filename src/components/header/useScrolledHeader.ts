import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useAnimatedStyle, useDerivedValue, useSharedValue, withTiming } from 'react-native-reanimated';

const MOST_OPAQUE = 0.9;
const PULLED_DOWN = -50;

/**
 * For a header over a page, which it follows: the ground comes as the page scrolls this `distance`, and all of the
 * header goes while the page is pulled down.
 */
export function useScrolledHeader(distance: number) {
  const [past, setPast] = useState(false);
  const scrolled = useSharedValue(0);
  const pulled = useDerivedValue(() => scrolled.get() < PULLED_DOWN);
  const header = useAnimatedStyle(() => ({ opacity: withTiming(pulled.get() ? 0 : 1, { duration: 500 }) }));
  const ground = useAnimatedStyle(() => ({
    opacity: Math.min(MOST_OPAQUE, Math.max(0, scrolled.get() / distance)),
  }));
  return {
    /** The page has scrolled all of the distance. */
    past,
    styles: { header, ground },
    onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
      const { y } = nativeEvent.contentOffset;
      scrolled.set(y);
      setPast(y >= distance);
    },
  };
}
