/*
 * Shows the week's range and counts between two buttons that change the week, the availability
 * filter, and below them a row of date cells. That row isn't a scroller: a pan gesture and an
 * animated style from the shared scroll object move it, so that it keeps in step with the board's
 * columns. The edge fades follow the same hint as the board's.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { AvailabilityFilter } from '../../shared/rules/scheduleRules';
import { INK, LINE, MUTED } from '../../shared/ui/colors';
import { APPOINTMENT_PAGE_BACKGROUND } from '../../shared/ui/pageStyle';
import { AvailabilityFilterToggle } from '../AvailabilityFilterToggle';
import { ShiftButton } from '../ShiftButton';
import { monthDay, scheduleStatsText, type WeekDay } from '../scheduleDays';
import { WEEK_COLUMN_GAP, WEEK_COLUMN_WIDTH } from '../scheduleLayout';
import type { SessionStats } from '../scheduleLists';
import { EdgeFades } from './EdgeFades';
import type { SyncedHorizontalScroll } from './useSyncedHorizontalScroll';

/**
 * The memo compares the day object itself, so a cell is drawn again whenever it gets a new one,
 * even with equal contents.
 */
const WeekDateHeaderCell = memo(({ day: { active, date, label, stats } }: { day: WeekDay }) => {
  // False for a day that isn't active; style arrays skip false entries, so the plain colours
  // remain.
  const inverted = active && styles.inverted;
  return (
    <View style={[styles.cell, active && styles.active]}>
      <Text style={[styles.date, inverted]}>{monthDay(date)}</Text>
      <Text style={[styles.label, inverted]}>{label}</Text>
      <Text
        numberOfLines={1}
        adjustsFontSizeToFit
        minimumFontScale={0.76}
        style={[styles.label, active && styles.invertedCount]}
      >
        {scheduleStatsText(stats)}
      </Text>
    </View>
  );
});

export interface WeekHeaderProps {
  weekRangeTitle: string;
  /**
   * Missing when the week can't be counted, as a day's stats are when not all its sessions were
   * read. It is passed to scheduleStatsText as it is, without being turned into zero.
   */
  weekSessionStats?: SessionStats;
  weekScheduleDays: WeekDay[];
  /**
   * Must be the same object that the board gets, or dragging the dates would not move the columns
   * under them.
   */
  scroll: SyncedHorizontalScroll;
  availabilityFilter: AvailabilityFilter;
  onChangeAvailabilityFilter: (value: AvailabilityFilter) => void;
  /**
   * The amount is relative: -1 goes to the week before and 1 to the one after.
   */
  onShiftDate: (amount: number, unit: 'week') => void;
}

export const WeekScheduleHeader = memo((props: WeekHeaderProps) => {
  const { weekRangeTitle, weekSessionStats, weekScheduleDays, scroll } = props;
  const { availabilityFilter, onChangeAvailabilityFilter, onShiftDate } = props;
  // On the web, pan-y leaves vertical drags that begin on the dates to the browser, so the page
  // still scrolls, while sideways ones go to the gesture.
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <View style={styles.navigator}>
          <ShiftButton direction="left" label="上一周" onPress={() => onShiftDate(-1, 'week')} />
          <View style={styles.week}>
            <Text style={styles.range}>{weekRangeTitle}</Text>
            <Text style={styles.label}>{scheduleStatsText(weekSessionStats)}</Text>
          </View>
          <ShiftButton direction="right" label="下一周" onPress={() => onShiftDate(1, 'week')} />
        </View>
        <AvailabilityFilterToggle value={availabilityFilter} onChange={onChangeAvailabilityFilter} />
      </View>
      <View style={styles.strip}>
        <GestureDetector gesture={scroll.headerPanGesture} touchAction="pan-y">
          <Animated.View style={[styles.cells, scroll.headerContentStyle]}>
            {weekScheduleDays.map(day => (
              <WeekDateHeaderCell key={day.date} day={day} />
            ))}
          </Animated.View>
        </GestureDetector>
        <EdgeFades hint={scroll.hint} />
      </View>
    </View>
  );
});

/**
 * Cells take the width and right margin of the columns, and the strip the board's side margin of
 * 8, so that dates stand exactly over their days. Seven cells of 118 + 10 points make a row 896
 * wide; alignSelf lets it grow beyond the screen, and the strip's hidden overflow cuts off the
 * rest.
 */
const styles = StyleSheet.create({
  header: { gap: 10, paddingBottom: 8, backgroundColor: APPOINTMENT_PAGE_BACKGROUND },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingRight: 16 },
  navigator: { flex: 1, height: 46, flexDirection: 'row' },
  week: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 2 },
  range: { color: INK, fontSize: 15, fontWeight: '600', fontVariant: ['tabular-nums'] },
  label: { color: MUTED, fontSize: 11 },
  strip: { marginHorizontal: 8, overflow: 'hidden' },
  cells: { flexDirection: 'row', alignSelf: 'flex-start' },
  cell: {
    width: WEEK_COLUMN_WIDTH,
    marginRight: WEEK_COLUMN_GAP,
    alignItems: 'center',
    gap: 2,
    paddingVertical: 8,
    paddingHorizontal: 6,
    borderWidth: 1,
    borderColor: LINE,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  active: { backgroundColor: INK, borderColor: INK },
  date: { color: INK, fontSize: 14, fontWeight: '600', fontVariant: ['tabular-nums'] },
  inverted: { color: colors.white },
  invertedCount: { color: 'rgba(255,255,255,0.72)' },
});
