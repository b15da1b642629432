import type { ReactNode } from 'react';
import { View } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import { scheduleOnRN } from 'react-native-worklets';

/** Points of travel after which the finger means it, and by which it may drift meanwhile. */
const FAR = 40;
const DRIFT = 20;
const BEGUN = 12;

interface Props {
  direction: 'up' | 'down';
  enabled?: boolean;
  onSwipe: () => void;
  children: ReactNode;
}

/** Opens or closes the player by a pull; buttons inside take their taps as usual. */
export function PlayerSwipe({ direction, enabled = true, onSwipe, children }: Props) {
  const sign = direction === 'up' ? -1 : 1;
  const pan = usePanGesture({
    enabled,
    activeOffsetY: sign * BEGUN,
    failOffsetX: [-DRIFT, DRIFT],
    onDeactivate: event => {
      'worklet';
      if (sign * event.translationY >= FAR && Math.abs(event.translationX) < DRIFT) scheduleOnRN(onSwipe);
    },
  });
  return (
    <GestureDetector gesture={pan}>
      <View collapsable={false}>{children}</View>
    </GestureDetector>
  );
}
