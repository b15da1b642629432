import { useRef } from 'react';
import { type FlatList, StyleSheet, View } from 'react-native';
import { Chips } from '@/components/Chips';
import { useAppNavigation } from '@/components/navigation';
import { toasts } from '@/utils/toasts';
import type { AppointmentBooking, Id } from '../shared/api/records';
import type { MemberAction } from '../shared/rules/writeKeys';
import { HoursCard } from '../shared/ui/HoursCard';
import { PagedList } from '../shared/ui/PagedList';
import { BookingCard } from './BookingCard';
import { type BookingFilter, bookingFilters, bookingMatchesFilter } from './bookingFilters';
import type { useMyBookings } from './useMyBookings';

interface Props {
  my: ReturnType<typeof useMyBookings>;
  /** The id of the booking that an action runs for. */
  busy?: Id;
  act: (action: MemberAction, booking: AppointmentBooking) => void;
}

const NONE: AppointmentBooking[] = [];

/** The member's hours over their bookings. */
export function BookingList({ my, busy, act }: Props) {
  const { storeId, hours, rows, filter, choose, reloadList } = my;
  const navigation = useAppNavigation();
  const list = useRef<FlatList<AppointmentBooking>>(null);

  const open = ({ id: bookingId, sessionId }: AppointmentBooking) => {
    if (!bookingId) return toasts.info('这条预约记录暂时无法打开');
    navigation.push('appointment/booking', { storeId, bookingId, sessionId });
  };
  const chooseFilter = (next: BookingFilter) => {
    choose(next);
    list.current?.scrollToOffset({ offset: 0, animated: true });
    void reloadList();
  };

  const waiting = !hours || my.waiting;
  const bookings = waiting ? NONE : rows.filter(booking => bookingMatchesFilter(booking, filter));
  return (
    <PagedList
      ref={list}
      rows={bookings}
      keyExtractor={booking => String(booking.id)}
      renderItem={({ item }) => (
        <BookingCard booking={item} busy={item.id === busy} onOpen={open} onAction={act} />
      )}
      header={
        <View style={styles.head}>
          <HoursCard
            context={hours?.store.context}
            packages={hours?.packages ?? []}
            unknown={!hours || hours.packagesFailed}
            expiring={count => `30 天内到期 ${count} 个`}
          />
          <Chips choices={bookingFilters} current={filter} onChoose={chooseFilter} />
        </View>
      }
      waiting={waiting}
      failed={my.failed}
      loadingMore={my.running === 'more'}
      more={my.more}
      allText="没有更多预约"
      none={{ icon: 'calendar-days', title: '当前状态下暂无预约' }}
      onRefresh={my.refresh}
      onRetry={reloadList}
      onMore={my.loadMore}
    />
  );
}

const styles = StyleSheet.create({
  head: { gap: 14, marginBottom: 14 },
});
