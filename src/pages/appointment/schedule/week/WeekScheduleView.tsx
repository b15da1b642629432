/*
 * Stacks the week's header and board in one vertical scroller, with the header sticking to the
 * top. The scroll offset is reduced to whole steps, and from these comes the stretch of the
 * columns in which cards are drawn.
 */
import { memo, useDeferredValue, useState } from 'react';
import { ScrollView, useWindowDimensions } from 'react-native';
import { useBottomSpace } from '@/components/useBottomSpace';
import type { AppointmentSession } from '../../shared/api/records';
import { WEEK_STICKY_HEADER_INDICES } from '../scheduleLayout';
import type { CourseTitles } from '../scheduleLists';
import { WeekScheduleBoard } from './WeekScheduleBoard';
import { type WeekHeaderProps, WeekScheduleHeader } from './WeekScheduleHeader';

interface Props extends WeekHeaderProps {
  loading: boolean;
  courseTitleById: CourseTitles;
  loggedIn: boolean;
  onOpenSession: (session: AppointmentSession) => void;
}

/** The cards to draw change each time the member has scrolled this far. */
const STEP = 300;

export const WeekScheduleView = memo(
  ({ loading, courseTitleById, loggedIn, onOpenSession, ...header }: Props) => {
    const { height } = useWindowDimensions();
    const paddingBottom = useBottomSpace();
    // Setting the same number again changes nothing, so scroll events within one step don't redraw
    // the board.
    const [steps, setSteps] = useState(0);
    // The header answers at once; another week's cards follow.
    const days = useDeferredValue(header.weekScheduleDays);
    // The header sticks, so the offset is also how far the columns have gone under it. At 650 in a
    // window 800 high, steps is 2 and cards are drawn from 300 to 1700, while at most 650 to 1450
    // is in view. At least one step is kept ready above.
    return (
      <ScrollView
        stickyHeaderIndices={WEEK_STICKY_HEADER_INDICES}
        contentContainerStyle={{ paddingBottom }}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={event => setSteps(Math.floor(event.nativeEvent.contentOffset.y / STEP))}
      >
        <WeekScheduleHeader {...header} />
        <WeekScheduleBoard
          weekScheduleDays={days}
          availabilityFilter={header.availabilityFilter}
          loading={loading}
          scroll={header.scroll}
          courseTitleById={courseTitleById}
          loggedIn={loggedIn}
          from={(steps - 1) * STEP}
          to={(steps + 1) * STEP + height}
          onOpenSession={onOpenSession}
        />
      </ScrollView>
    );
  },
);
