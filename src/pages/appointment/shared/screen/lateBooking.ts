import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { deviceEvent } from '@/platform/deviceEvents';
import { useLatest } from '@/utils/latest';

/** A write on a booking has succeeded after the member left its screen. */
export const lateBooking = deviceEvent<void>('appointment/lateBooking');

/** Calls back while the screen is in view: what it shows was read before that write. */
export function useLateBooking(onLate: () => unknown): void {
  const inView = useIsFocused();
  const latest = useLatest(onLate);
  useEffect(() => (inView ? lateBooking.listen(() => latest.current()) : undefined), [inView, latest]);
}
