/*
 * Draws a switch with a white indicator that slides behind the labels of the availability options.
 * The parent holds the value; an optimistic copy of it moves the switch at once, while the
 * parent's change runs in the same transition. That copy gives the index, the index drives a
 * shared value, and the shared value moves the indicator without further renders.
 */
import { memo, startTransition, useEffect, useOptimistic } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { type AvailabilityFilter, availabilityFilterOptions } from '../shared/rules/scheduleRules';
import { FAINT, INK, LINE, MUTED } from '../shared/ui/colors';
import {
  AVAILABILITY_FILTER_HEIGHT,
  AVAILABILITY_FILTER_ITEM_WIDTH,
  AVAILABILITY_FILTER_PADDING,
  AVAILABILITY_FILTER_WIDTH,
} from './scheduleLayout';
import { slideTo } from './slide';

interface Props {
  value: AvailabilityFilter;
  onChange: (value: AvailabilityFilter) => void;
}

/**
 * The short titles are what is drawn; the longer ones from the options are read out by screen
 * readers.
 */
const SHORT_TITLES: Record<AvailabilityFilter, string> = { all: '全部', bookable: '可约' };

export const AvailabilityFilterToggle = memo(({ value, onChange }: Props) => {
  // The switch answers at once; the lists behind it follow when they are ready.
  const [shown, show] = useOptimistic(value);
  const index = availabilityFilterOptions.findIndex(({ key }) => key === shown);
  // Starts at the current index, so the indicator is in place on the first draw.
  const position = useSharedValue(index);
  useEffect(() => {
    position.set(slideTo(index));
  }, [index, position]);
  // The position is counted in items, not pixels: 1 shifts the indicator by one item width, and
  // 0.5 during the slide by half of one.
  const slid = useAnimatedStyle(() => ({
    transform: [{ translateX: position.get() * AVAILABILITY_FILTER_ITEM_WIDTH }],
  }));
  // Both calls belong in the transition: the shown key lasts as long as it runs, then value
  // decides again.
  const choose = (key: AvailabilityFilter) =>
    startTransition(() => {
      show(key);
      onChange(key);
    });
  // The indicator comes before the items so that the labels are painted over it. The chosen item
  // is disabled, so pressing it again does not call onChange.
  return (
    <View accessibilityRole="radiogroup" style={styles.track}>
      <Animated.View style={[styles.indicator, slid]} />
      {availabilityFilterOptions.map(({ key, title }) => (
        <Press
          key={key}
          accessibilityRole="radio"
          accessibilityLabel={title}
          aria-checked={key === shown}
          disabled={key === shown}
          hitSlop={{ top: 5, bottom: 5 }}
          onPress={() => choose(key)}
          style={styles.item}
        >
          <Text style={[styles.text, key === shown && styles.chosen]}>{SHORT_TITLES[key]}</Text>
        </Press>
      ))}
    </View>
  );
});

/**
 * The indicator is placed absolutely and so ignores the track's padding; its insets repeat that
 * padding to line it up with the first item.
 */
const styles = StyleSheet.create({
  track: {
    flexDirection: 'row',
    width: AVAILABILITY_FILTER_WIDTH,
    height: AVAILABILITY_FILTER_HEIGHT,
    padding: AVAILABILITY_FILTER_PADDING,
    borderRadius: AVAILABILITY_FILTER_HEIGHT / 2,
    backgroundColor: LINE,
  },
  indicator: {
    position: 'absolute',
    top: AVAILABILITY_FILTER_PADDING,
    bottom: AVAILABILITY_FILTER_PADDING,
    left: AVAILABILITY_FILTER_PADDING,
    width: AVAILABILITY_FILTER_ITEM_WIDTH,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: FAINT,
    borderRadius: AVAILABILITY_FILTER_HEIGHT / 2 - AVAILABILITY_FILTER_PADDING,
    backgroundColor: colors.white,
  },
  item: { width: AVAILABILITY_FILTER_ITEM_WIDTH, alignItems: 'center', justifyContent: 'center' },
  text: { color: MUTED, fontSize: 12, fontWeight: '500' },
  chosen: { color: INK },
});
