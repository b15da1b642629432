import { useCallback, useRef } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { useAppNavigation } from '@/components/navigation';
import { useBottomSpace } from '@/components/useBottomSpace';
import { useRefreshControl } from '@/components/useRefreshControl';
import type { AppointmentBooking, Id } from '../shared/api/records';
import type { MemberAction } from '../shared/rules/writeKeys';
import { Chips } from '../shared/ui/Chips';
import { HoursCard } from '../shared/ui/HoursCard';
import { ListEnd } from '../shared/ui/ListEnd';
import { toasts } from '../shared/ui/toasts';
import { BookingCard } from './BookingCard';
import { type BookingFilter, bookingFilters, bookingMatchesFilter } from './bookingFilters';
import { ListEmpty } from './ListEmpty';
import type { useMyBookings } from './useMyBookings';

interface Props {
  my: ReturnType<typeof useMyBookings>;
  /** The id of the booking that an action runs for. */
  busy?: Id;
  act: (action: MemberAction, booking: AppointmentBooking) => void;
}

const END_DISTANCE = 0.2;
const NONE: AppointmentBooking[] = [];

/** The member's hours over their bookings, which load on as the end comes near. */
export function BookingList({ my, busy, act }: Props) {
  const { storeId, rows, filter, choose, reloadList, refresh, loadMore, more, failed } = my;
  const navigation = useAppNavigation();
  const list = useRef<FlatList<AppointmentBooking>>(null);
  const refreshControl = useRefreshControl(refresh);
  const bottom = useBottomSpace();

  const open = useCallback(
    ({ id: bookingId, sessionId }: AppointmentBooking) => {
      if (!bookingId) return toasts.info('这条预约记录暂时无法打开');
      navigation.push('appointment/booking', { storeId, bookingId, sessionId });
    },
    [navigation, storeId],
  );
  const chooseFilter = (next: BookingFilter) => {
    choose(next);
    list.current?.scrollToOffset({ offset: 0, animated: true });
    void reloadList();
  };

  const waiting = my.loading || my.waiting;
  const bookings = waiting ? NONE : rows.filter(booking => bookingMatchesFilter(booking, filter));
  return (
    <FlatList
      ref={list}
      data={bookings}
      keyExtractor={booking => String(booking.id)}
      renderItem={({ item }) => (
        <BookingCard booking={item} busy={item.id === busy} onOpen={open} onAction={act} />
      )}
      refreshControl={refreshControl}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[styles.content, { paddingBottom: bottom }]}
      onEndReachedThreshold={END_DISTANCE}
      onEndReached={loadMore}
      ListHeaderComponent={
        <View style={styles.head}>
          <HoursCard
            context={my.context}
            packages={my.packages}
            unknown={my.loading || my.packagesFailed}
            expiring={count => `30 天内到期 ${count} 个`}
          />
          <Chips choices={bookingFilters} current={filter} onChoose={chooseFilter} />
        </View>
      }
      ListEmptyComponent={<ListEmpty waiting={waiting} failed={failed} onRetry={reloadList} />}
      ListFooterComponent={
        bookings.length > 0 ? (
          <ListEnd
            loadingMore={my.running === 'more'}
            more={more}
            failed={failed}
            allText="没有更多预约"
            onMore={failed ? reloadList : loadMore}
          />
        ) : undefined
      }
    />
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 16, paddingTop: 4 },
  head: { gap: 14, marginBottom: 14 },
});
