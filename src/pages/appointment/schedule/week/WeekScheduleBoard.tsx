/*
 * Sets the days of a week side by side in one scroller, whose ref, handlers and edge hints come
 * from the shared scroll object, as do those of the date header. Columns are keyed by their place
 * in the week, so another week updates the seven mounted columns instead of replacing them.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import type { AvailabilityFilter } from '../../shared/rules/scheduleRules';
import type { WeekDay } from '../scheduleDays';
import { EdgeFades } from './EdgeFades';
import type { SyncedHorizontalScroll } from './useSyncedHorizontalScroll';
import { type ColumnProps, WeekScheduleColumn } from './WeekScheduleColumn';

interface Props extends ColumnProps {
  weekScheduleDays: WeekDay[];
  availabilityFilter: AvailabilityFilter;
  loading: boolean;
  scroll: SyncedHorizontalScroll;
}

export const WeekScheduleBoard = memo((props: Props) => {
  // What is left in column goes unchanged to each column, including the stretch from which it
  // picks its cards.
  const { weekScheduleDays, availabilityFilter, loading, scroll, ...column } = props;
  const { bodyRef, scrollViewProps, onLayout, onContentSizeChange, bodyScrollHandler, hint } = scroll;
  const emptyText = availabilityFilter === 'bookable' ? '暂无可约' : '暂无排课';
  // A day without stats was not fully read, so an empty column must not claim that there are no
  // classes.
  const unreadText = loading ? '读取中' : '暂未更新';
  return (
    <View style={styles.board}>
      <Animated.ScrollView
        ref={bodyRef}
        {...scrollViewProps}
        onLayout={onLayout}
        onContentSizeChange={onContentSizeChange}
        onScroll={bodyScrollHandler}
        contentContainerStyle={styles.columns}
      >
        {weekScheduleDays.map(({ list, stats }, weekday) => (
          <WeekScheduleColumn
            key={weekday}
            {...column}
            list={list}
            emptyText={stats ? emptyText : unreadText}
          />
        ))}
      </Animated.ScrollView>
      <EdgeFades hint={hint} bottom={BELOW_COLUMNS} />
    </View>
  );
});

/**
 * Serves as the padding under the columns and as the bottom of the fades; the two must stay equal
 * for the fades to end where the columns do.
 */
const BELOW_COLUMNS = 12;

const styles = StyleSheet.create({
  board: { marginHorizontal: 8 },
  columns: { alignItems: 'flex-start', paddingBottom: BELOW_COLUMNS },
});
