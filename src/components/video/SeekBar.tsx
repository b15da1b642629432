/*
 * Shows a time within a duration on a slider and reports the places the member chooses. A pull
 * reports its values through `onPull`, then ends with `onPull(undefined)` followed by `onSeek`;
 * keys and accessibility actions go straight to `onSeek`. It keeps no time of its own, so the
 * caller has to pass the pulled or sought time back as `time`.
 */
import Slider from '@react-native-community/slider';
import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { tx } from '@/i18n/tx';

interface Props {
  /** Seconds. */
  time: number;
  /** 0 while it is not known. */
  duration: number;
  /** While the member pulls: where they would let go; undefined once they have. */
  onPull: (to: number | undefined) => void;
  onSeek: (to: number) => void;
  color: string;
  restColor: string;
  thumbColor: string;
  style?: StyleProp<ViewStyle>;
}

/** How far an arrow key or a screen reader's gesture moves. */
const STEP = 10;

const steps: Record<string, number> = {
  ArrowRight: STEP,
  ArrowUp: STEP,
  increment: STEP,
  ArrowLeft: -STEP,
  ArrowDown: -STEP,
  decrement: -STEP,
};

const spoken = (seconds: number) => `${Math.floor(seconds / 60)} 分 ${Math.floor(seconds) % 60} 秒`;

/** Where a recording is, and the way to another place in it. */
export function SeekBar({ time, duration, onPull, onSeek, style, ...look }: Props) {
  // True only between the start and the end of a pull. The slider's value changes outside it are
  // dropped, so they can't pass for the member's.
  const pulled = useRef(false);
  const pull = (to?: number) => {
    pulled.current = to !== undefined;
    onPull(to);
  };
  // Keeps the step inside the recording: at 5 of 60 seconds ArrowLeft seeks to 0, at 55 ArrowRight
  // seeks to 60. It returns false for other keys and while the duration is 0, so Tab, for example,
  // keeps its default action.
  const move = (name: string) => {
    const step = duration > 0 && steps[name];
    if (step) onSeek(Math.min(Math.max(0, time + step), duration));
    return !!step;
  };
  return (
    <View
      accessible
      role="slider"
      tabIndex={0}
      aria-label={tx('播放进度')}
      aria-valuemin={0}
      aria-valuemax={Math.floor(duration)}
      aria-valuenow={Math.floor(time)}
      aria-valuetext={tx(spoken(time))}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={event => void move(event.nativeEvent.actionName)}
      onKeyDown={event => move(event.nativeEvent.key) && event.preventDefault()}
      style={[styles.bar, style]}
    >
      <View aria-hidden>
        <Slider
          value={time}
          maximumValue={Math.max(duration, time, 1)}
          disabled={duration === 0}
          onSlidingStart={pull}
          onValueChange={to => pulled.current && pull(to)}
          onSlidingComplete={to => {
            pull();
            onSeek(to);
          }}
          minimumTrackTintColor={look.color}
          maximumTrackTintColor={look.restColor}
          thumbTintColor={look.thumbColor}
          style={styles.slider}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ bar: { justifyContent: 'center' }, slider: { height: 44 } });
