/*
 * Draws one day as a column of cards. The whole list is laid out first, giving each card its top
 * and height, and only then are the cards between from and to picked out. Scrolling therefore
 * changes which cards are mounted but not where they stand or how tall the column is.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { useTextScale } from '@/theme/fonts';
import type { AppointmentSession } from '../../shared/api/records';
import { MUTED } from '../../shared/ui/colors';
import { WEEK_COLUMN_GAP, WEEK_COLUMN_WIDTH } from '../scheduleLayout';
import type { CourseTitles } from '../scheduleLists';
import { WeekSessionCard } from './WeekSessionCard';
import { cardsBetween, slotOf, weekCards } from './weekCards';

export interface ColumnProps {
  courseTitleById: CourseTitles;
  loggedIn: boolean;
  /** The stretch of the column that is in view or near it. */
  from: number;
  to: number;
  onOpenSession: (session: AppointmentSession) => void;
}

interface Props extends ColumnProps {
  list: AppointmentSession[];
  emptyText: string;
}

/** The sessions of one day, of which those near the view are drawn. */
export const WeekScheduleColumn = memo((props: Props) => {
  const { list, emptyText, courseTitleById, loggedIn, from, to, onOpenSession } = props;
  // The member's text scale goes into the layout, since larger text needs taller cards.
  const cards = weekCards(list, courseTitleById, loggedIn, useTextScale());
  const last = cards.at(-1);
  // No last card means an empty list, which gets a dashed box with the text chosen by the board.
  if (!last) {
    return (
      <View style={[styles.column, styles.empty]}>
        <Text style={styles.emptyText}>{emptyText}</Text>
      </View>
    );
  }
  // The cards are positioned absolutely and give the column no height of their own. It is taken
  // from the last card of the full list, not of those drawn: a top of 240 and a height of 110 make
  // 350.
  return (
    <View style={[styles.column, { height: last.top + last.height }]}>
      {cardsBetween(cards, from, to).map(card => (
        <WeekSessionCard key={slotOf(card, from, to)} card={card} onPress={onOpenSession} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { width: WEEK_COLUMN_WIDTH, marginRight: WEEK_COLUMN_GAP },
  empty: {
    height: 88,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#D1D5DB',
    borderRadius: 12,
  },
  emptyText: { color: MUTED, fontSize: 12 },
});
