/*
 * Reads what a store knows of the signed-in member and folds the value and the progress of the
 * read into one `MemberState`. The read waits for a login and belongs to the store id; a refused
 * reply is thrown, so that it counts as a failure and not as an empty answer.
 */
import type { AppointmentClientContext } from '../shared/api/records';
import { normalizeAppointmentClientContext, responseOk } from '../shared/api/replies';
import { appointmentService } from '../shared/api/service';
import { Unavailable, useRecord } from '../shared/screen/useRecord';
import type { MemberState } from './sessionView';

/** The member as the store knows them. */
export function useMemberContext(storeId: string, loggedIn: boolean) {
  const { value, failed, loading, reload } = useRecord<AppointmentClientContext | null>(
    async signal => {
      if (!storeId) return null;
      const { code, result } = await appointmentService.context({ storeId }, { signal });
      if (!responseOk(code)) throw new Unavailable();
      return normalizeAppointmentClientContext(result);
    },
    { subject: storeId, wait: !loggedIn },
  );
  const state = (): MemberState => {
    if (!loggedIn) return 'guest';
    // Tested before `loading`, so a member already held stays 'ready' while a reload runs.
    if (value?.currentMember?.userId) return 'ready';
    if (loading) return 'loading';
    return failed ? 'failed' : 'missing';
  };
  return { context: value ?? undefined, member: state(), reload };
}
