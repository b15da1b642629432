/*
 * Counts down to a fixed moment and redraws about once a second. The end is settled at the first
 * render, and each tick works out the time left from the clock instead of subtracting one, so late
 * timers don't add up. A tick updates the state, tells the callbacks and sets the next timer until
 * no time is left.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { useLatest } from '@/utils/latest';
import { countdownItems } from './countdownTime';

interface CountdownProps {
  /** The seconds left when it first shows; a new time left needs a countdown with a new `key`. */
  countdown?: number;
  /** In place of `countdown`: the moment at which it ends, in unix seconds. */
  until?: number;
  format?: string;
  numStyle?: StyleProp<TextStyle>;
  symbolStyle?: StyleProp<TextStyle>;
  /** Told the seconds left on every tick. */
  runcount?: (tick: { computeTime: number }) => void;
  endcount?: () => void;
}

export function Countdown({
  countdown = 0,
  until,
  format: firstFormat = 'dd天hh时mm分ss秒',
  numStyle,
  symbolStyle,
  runcount,
  endcount,
}: CountdownProps) {
  // Later changes of the format are ignored, like those of the end time.
  const [format] = useState(firstFormat);
  // `until` wins over `countdown`, and a `countdown` that is no number counts as 0.
  const [endTimeMs] = useState(() =>
    until === undefined ? Date.now() + (Number(countdown) || 0) * 1000 : until * 1000,
  );
  const [computeTime, setComputeTime] = useState(() => Math.ceil((endTimeMs - Date.now()) / 1000));
  const told = useLatest({ runcount, endcount });

  useEffect(() => {
    let pending: ReturnType<typeof setTimeout>;
    function tick() {
      // With 4300 ms left it shows 5 and waits 300 ms, to tick again as 4 begins. With exactly
      // 4000 left the remainder is 0, so it waits a full 1000.
      const left = endTimeMs - Date.now();
      const seconds = Math.ceil(left / 1000);
      setComputeTime(seconds);
      told.current.runcount?.({ computeTime: seconds });
      // Also reached on the first tick when the moment has already passed; `seconds` may then be
      // negative. No further timer is set.
      if (seconds <= 0) told.current.endcount?.();
      else pending = setTimeout(tick, left % 1000 || 1000);
    }
    tick();
    return () => clearTimeout(pending);
  }, [endTimeMs, told]);

  return (
    <View style={[styles.row, styles.all]}>
      {countdownItems(computeTime, format).map(({ num, symbol }, index) => (
        <View key={index} style={styles.row}>
          <Text style={[styles.text, numStyle]}>{num}</Text>
          <Text style={[styles.text, symbolStyle]}>{symbol}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  all: { flexWrap: 'wrap', justifyContent: 'center' },
  text: { color: colors.white, fontVariant: ['tabular-nums'] },
});
