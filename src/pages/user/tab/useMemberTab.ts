import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { appointmentStoreId } from '@/config/config';
import type { AppointmentTeacherContext } from '@/pages/appointment/shared/api/records';
import { listResultItems, responseOk } from '@/pages/appointment/shared/api/replies';
import { appointmentService } from '@/pages/appointment/shared/api/service';
import { useBookingLoad } from '@/pages/appointment/shared/screen/useBookingLoad';
import { useDispatch, useStore } from '@/store/hooks';
import { type ApiResponse, reasonOf, succeeded } from '@/utils/apiResponse';
import { fa } from '@/utils/fa';
import { hasPendingAppointmentReminder } from './reminder';

type Teacher = AppointmentTeacherContext['currentTeacher'];

/** Who the member is as a teacher; nothing for everybody else and where it can't be told. */
async function readTeacher(signal: AbortSignal): Promise<Teacher> {
  const { code, result } = await appointmentService.teacherContext(
    { storeId: appointmentStoreId },
    { signal },
  );
  return responseOk(code) && result?.hasTeacher ? result.currentTeacher : undefined;
}

async function readReminder(signal: AbortSignal): Promise<boolean> {
  if (!appointmentStoreId) return false;
  const wanted = { storeId: appointmentStoreId, bookingFilter: 'upcoming', _page: 1, _limit: 10 };
  const { code, result } = await appointmentService.myBookings(wanted, { signal });
  return responseOk(code) && hasPendingAppointmentReminder(listResultItems(result));
}

function tellOfFailure(reply: ApiResponse): void {
  if (!succeeded(reply)) fa.toast.show({ title: reasonOf(reply), time: 2 });
}

/** Reads all that the tab shows whenever it comes into view, and again when the member signs in or out. */
export function useMemberTab() {
  const dispatch = useDispatch();
  const login = useStore(state => state.user.login);
  const [teacher, setTeacher] = useState<Teacher>();
  const [reminder, setReminder] = useState(false);
  const load = useBookingLoad(() => {
    setTeacher(undefined);
    setReminder(false);
  });

  const reload = useCallback(
    async (onAssets?: (reply: ApiResponse) => void) => {
      if (!login) return;
      const signal = load.start();
      const teaches = readTeacher(signal).catch(() => undefined);
      const reminds = readReminder(signal).catch(() => false);
      await Promise.all([
        dispatch({ type: 'user/self' }),
        dispatch({ type: 'user/assetsInfo', callback: onAssets }),
        teaches.then(found => signal.aborted || setTeacher(found)),
        reminds.then(found => signal.aborted || setReminder(found)),
      ]);
    },
    [login, load, dispatch],
  );
  useFocusEffect(useCallback(() => void reload(), [reload]));

  const cardUserId = useStore(state => state.user.assetsInfo.member_card?.member_card_user_id ?? 0);
  useEffect(() => {
    if (!login || cardUserId <= 0) return;
    void dispatch({ type: 'memberCard/userCardInfo', payload: { member_card_user_id: cardUserId } });
  }, [login, cardUserId, dispatch]);

  return { teacher, reminder, refresh: () => reload(tellOfFailure) };
}
