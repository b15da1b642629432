import { memo, type Ref } from 'react';
import { ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { useFirstTap } from '@/components/slip';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { AvailabilityFilter } from '../shared/rules/scheduleRules';
import { INK, MUTED } from '../shared/ui/colors';
import { ShiftButton } from './ShiftButton';
import { type Day, monthDay } from './scheduleDays';
import { DATE_CHIP_GAP, DATE_CHIP_WIDTH } from './scheduleLayout';
import type { DayOf } from './scheduleLists';

export interface DateStripProps {
  dateOptions: Day[];
  selectedDate: string;
  sessionsOf: DayOf;
  availabilityFilter: AvailabilityFilter;
  dateScrollRef: Ref<ScrollViewInstance>;
  onDateLayout: (width: number) => void;
  onShiftDate: (amount: number, unit: 'day') => void;
  onSelectDate: (date: string) => void;
}

/** The days to choose from, with the number of sessions on each. */
export const DateStrip = memo((props: DateStripProps) => {
  const { dateOptions, selectedDate, sessionsOf, availabilityFilter } = props;
  const { dateScrollRef, onDateLayout, onShiftDate } = props;
  const choose = useFirstTap(props.onSelectDate);
  return (
    <View style={styles.row}>
      <ShiftButton direction="left" label="前一天" onPress={() => onShiftDate(-1, 'day')} />
      <ScrollView
        ref={dateScrollRef}
        horizontal
        showsHorizontalScrollIndicator={false}
        onLayout={event => onDateLayout(event.nativeEvent.layout.width)}
        style={styles.strip}
      >
        {dateOptions.map(day => {
          const selected = day.date === selectedDate;
          const sessions = sessionsOf(day.date);
          const inverted = selected && styles.inverted;
          return (
            <Press
              key={day.date}
              aria-selected={selected}
              onPress={() => choose(day.date)}
              style={[styles.chip, selected && styles.selected]}
              pressedStyle={styles.pressed}
            >
              <Text style={[styles.label, inverted]}>{day.label}</Text>
              <Text style={[styles.date, inverted]}>{monthDay(day.date)}</Text>
              <Text numberOfLines={1} style={[styles.count, selected && styles.invertedCount]}>
                {sessions.stats ? `${sessions[availabilityFilter].length} 节` : '–'}
              </Text>
            </Press>
          );
        })}
      </ScrollView>
      <ShiftButton direction="right" label="后一天" onPress={() => onShiftDate(1, 'day')} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  strip: { flex: 1 },
  chip: {
    width: DATE_CHIP_WIDTH,
    minHeight: 62,
    paddingVertical: 4,
    marginRight: DATE_CHIP_GAP,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  selected: { backgroundColor: INK },
  pressed: { opacity: 0.7 },
  inverted: { color: colors.white },
  label: { color: MUTED, fontSize: 11 },
  date: { color: INK, fontSize: 15, fontWeight: '600', fontVariant: ['tabular-nums'] },
  count: { color: MUTED, fontSize: 11 },
  invertedCount: { color: 'rgba(255,255,255,0.72)' },
});
