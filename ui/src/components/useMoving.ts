import { useEffect, useState } from 'react';
import { Animated, Platform } from 'react-native';

/** A value that starts at `from` and moves to `to` whenever that changes, and whether it is there. */
export function useMoving(to: number, { from = 0, duration = 250 } = {}) {
  const [value] = useState(() => new Animated.Value(from));
  const [reached, setReached] = useState<number | undefined>(from);

  useEffect(() => {
    const move = Animated.timing(value, { toValue: to, duration, useNativeDriver: Platform.OS !== 'web' });
    move.start(({ finished }) => setReached(finished ? to : undefined));
    return () => move.stop();
  }, [value, to, duration]);
  return { value, there: reached === to };
}
