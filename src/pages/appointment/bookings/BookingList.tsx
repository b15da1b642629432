import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chips } from '@/components/Chips';
import { FlatListCom } from '@/components/list/FlatListCom';
import type { PagedLoader } from '@/components/list/PagedLoader';
import { useAppNavigation } from '@/components/navigation';
import { toasts } from '@/utils/toasts';
import { pagesOf } from '../shared/api/pagesOf';
import type { AppointmentBooking } from '../shared/api/records';
import { appointmentService } from '../shared/api/service';
import { type MemberHours, ownerQuery } from '../shared/screen/memberRecords';
import { HoursCard } from '../shared/ui/HoursCard';
import { pageStyles } from '../shared/ui/pageStyle';
import { BookingCard } from './BookingCard';
import { type BookingFilter, bookingFilterQuery, bookingFilters } from './bookingFilters';
import { useBookingActions } from './useBookingActions';

interface Props {
  hours: MemberHours;
  initialFilter: BookingFilter;
  reloadHours: () => Promise<unknown>;
}

/** The member's hours over their bookings. */
export function BookingList({ hours: { store, packages }, initialFilter, reloadHours }: Props) {
  const { storeId } = store.owner;
  const navigation = useAppNavigation();
  const list = useRef<PagedLoader<AppointmentBooking>>(null);
  const [filter, setFilter] = useState(initialFilter);
  const { act, busy } = useBookingActions({
    storeId,
    reload: () => Promise.all([reloadHours(), list.current?.reread()]),
  });

  const choose = (next: BookingFilter) => {
    setFilter(next);
    void list.current?.setFetchParams(bookingFilterQuery(next));
  };
  const open = ({ id: bookingId, sessionId }: AppointmentBooking) => {
    if (!bookingId) return toasts.info('这条预约记录暂时无法打开');
    navigation.push('appointment/booking', { storeId, bookingId, sessionId });
  };
  return (
    <FlatListCom
      ref={list}
      service={pagesOf(appointmentService.myBookings, ownerQuery(store.owner))}
      fetchParams={bookingFilterQuery(initialFilter)}
      renderItem={({ item }) => (
        <BookingCard booking={item} busy={item.id === busy} onOpen={open} onAction={act} />
      )}
      onReturn
      onRefresh={reloadHours}
      emptyProps={{ desc: '当前状态下暂无预约' }}
      endText="没有更多预约"
      contentContainerStyle={pageStyles.list}
      ListHeaderComponent={
        <View style={styles.head}>
          <HoursCard
            context={store.context}
            packages={packages}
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
