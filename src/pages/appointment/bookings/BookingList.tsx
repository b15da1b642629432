/*
 * Pages through the member's bookings below their hours and a row of filter chips. The chosen
 * filter goes out with the query and is applied again to the rows that come back. Actions on a
 * card run through useBookingActions, which names the busy booking and, after a write, has both
 * hours and list read again.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chips } from '@/components/Chips';
import { FlatListCom } from '@/components/list/FlatListCom';
import type { PagedLoader } from '@/components/list/PagedLoader';
import { joinRows } from '@/components/list/Pages';
import { useAppNavigation } from '@/components/navigation';
import { useReturn } from '@/components/useReturn';
import { toasts } from '@/utils/toasts';
import { pagesOf } from '../shared/api/pagesOf';
import type { AppointmentBooking } from '../shared/api/records';
import { appointmentService } from '../shared/api/service';
import { type MemberHours, ownerQuery } from '../shared/screen/memberRecords';
import { HoursCard } from '../shared/ui/HoursCard';
import { pageStyles } from '../shared/ui/pageStyle';
import { BookingCard } from './BookingCard';
import {
  type BookingFilter,
  bookingFilterQuery,
  bookingFilters,
  bookingMatchesFilter,
  resolveBookingFilterParam,
} from './bookingFilters';
import { useBookingActions } from './useBookingActions';

interface Props {
  /** What is known of it, until the store itself has answered. */
  storeId: string;
  /** Absent until the store has told who the member is there. */
  hours?: MemberHours;
  /** The filter that the screen was opened with, if any. */
  routeFilter?: string;
  reloadHours: () => Promise<unknown>;
  /** The hours could not be read, or not anew. */
  hoursFailed: boolean;
}

/** The member's hours over their bookings. */
export function BookingList({ storeId, hours, routeFilter, reloadHours, hoursFailed }: Props) {
  // Undefined until the hours are there; the list's service then stays undefined too, as there is
  // no owner to ask for.
  const owner = hours?.store.owner;
  const navigation = useAppNavigation();
  // Null until the list is mounted, hence the optional calls on it.
  const list = useRef<PagedLoader<AppointmentBooking>>(null);
  // A missing or unknown filter in the route starts the list at 'all'.
  const [filter, setFilter] = useState(() => resolveBookingFilterParam(routeFilter));
  const { act, busy } = useBookingActions({
    storeId,
    // The write awaits this, so an action's work includes both reads.
    reload: () => Promise.all([reloadHours(), list.current?.refresh()]),
  });

  // The screen can be focused again with another filter while it is still mounted, when the
  // initial state above no longer counts. This runs at each focus and when routeFilter changes
  // during it; without a route filter the member's own choice stays.
  useFocusEffect(
    useCallback(() => {
      if (routeFilter) setFilter(resolveBookingFilterParam(routeFilter));
    }, [routeFilter]),
  );
  useReturn(() => list.current?.refresh());

  // Setting the same filter would change no state and so cause no new render; a press on the
  // current chip therefore goes straight to the loader.
  const choose = (next: BookingFilter) =>
    next === filter ? void list.current?.setFetchParams({}) : setFilter(next);
  const open = ({ id: bookingId, sessionId }: AppointmentBooking) => {
    // useBooking takes an empty id to mean the first booking it finds, which could be a different
    // one, so a row without an id is not opened.
    if (!bookingId) return toasts.info('这条预约记录暂时无法打开');
    navigation.push('appointment/booking', { storeId, bookingId, sessionId });
  };
  // The key gives each store a list of its own, so rows and loader do not carry over to another
  // one. Added rows pass through the filter before they are joined: under 'upcoming', a row that
  // is waitlisted by now is left out. A row without an id is identified by its own object.
  return (
    <FlatListCom
      key={storeId}
      ref={list}
      service={owner && pagesOf(appointmentService.myBookings, ownerQuery(owner))}
      fetchParams={bookingFilterQuery(filter)}
      pageRows={10}
      changeDataStructurese={(added, held) =>
        joinRows(
          held,
          added.filter(booking => bookingMatchesFilter(booking, filter)),
          row => row.id || row,
        )
      }
      renderItem={({ item }) => (
        <BookingCard booking={item} busy={item.id === busy} onOpen={open} onAction={act} />
      )}
      // The studio answers again: perhaps for the hours as well.
      getNativeData={() => hoursFailed && void reloadHours()}
      onRefresh={reloadHours}
      texts={{ loading: '正在加载', more: '上拉加载更多', end: '没有更多预约' }}
      emptyProps={{ within: true, icon: 'calendar-days', title: '当前状态下暂无预约' }}
      contentContainerStyle={pageStyles.list}
      ListHeaderComponent={
        <View style={styles.head}>
          <HoursCard
            context={hours?.store.context}
            packages={hours?.packages}
            expiring={count => `30 天内到期 ${count} 个`}
          />
          <Chips choices={bookingFilters} current={filter} onChoose={choose} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  head: { gap: 14, marginBottom: 14 },
});
