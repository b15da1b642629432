import { useLoad } from '@/components/useLoad';
import type { AppointmentTeacherContext } from '@/pages/appointment/shared/api/records';
import { listResultItems, responseOk } from '@/pages/appointment/shared/api/replies';
import { appointmentService } from '@/pages/appointment/shared/api/service';
import { readUsualStore } from '@/pages/appointment/shared/screen/lastStore';
import { useAsk, useDispatch, useStore } from '@/store/hooks';
import { hasPendingAppointmentReminder } from './reminder';

interface MemberTab {
  /** Who the member is as a teacher. */
  teacher?: AppointmentTeacherContext['currentTeacher'];
  /** A booking wants to be remembered. */
  reminder?: boolean;
}

const nothing: MemberTab = {};

/** Nothing for everybody who does not teach and where it can't be told. */
async function readTeacher(signal: AbortSignal): Promise<MemberTab['teacher']> {
  // At whichever store they teach.
  const { code, result } = await appointmentService.teacherContext({}, { signal });
  return responseOk(code) && result?.hasTeacher ? result.currentTeacher : undefined;
}

async function readReminder(signal: AbortSignal): Promise<boolean> {
  const storeId = await readUsualStore();
  if (!storeId) return false;
  const wanted = { storeId, bookingFilter: 'upcoming', _page: 1, _limit: 10 };
  const { code, result } = await appointmentService.myBookings(wanted, { signal });
  return responseOk(code) && hasPendingAppointmentReminder(listResultItems(result));
}

/** All that the tab shows. Profile and assets, which other screens show as well, are in the store. */
export function useMemberTab() {
  const ask = useAsk();
  const dispatch = useDispatch();
  const login = useStore(state => state.user.login);
  const { value = nothing, reload } = useLoad<MemberTab>(
    async (signal, show, last) => {
      let tab = last ?? nothing;
      // Each shows as soon as it is there, whatever becomes of the others.
      const tell = (read: MemberTab) => {
        tab = { ...tab, ...read };
        show(tab);
      };
      const [assets] = await Promise.all([
        ask({ type: 'user/assetsInfo' }),
        readTeacher(signal)
          .catch(() => undefined)
          .then(teacher => tell({ teacher })),
        readReminder(signal)
          .catch(() => false)
          .then(reminder => tell({ reminder })),
        dispatch({ type: 'user/self' }),
      ]);
      return { ...assets, result: tab };
    },
    { initial: nothing, wait: !login, onReturn: true, quiet: true },
  );
  return { ...value, refresh: async () => login && reload() };
}
