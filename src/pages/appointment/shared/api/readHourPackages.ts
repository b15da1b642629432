import { type Owner, ownerQuery } from '../screen/useMemberStore';
import { toasts } from '../ui/toasts';
import type { HourPackage } from './records';
import { listResultItems, responseOk } from './replies';
import { appointmentService } from './service';

/** The member's packages; nothing, and a message, when they can't be read. */
export async function readHourPackages(
  owner: Owner,
  signal: AbortSignal,
): Promise<HourPackage[] | undefined> {
  const reply = await appointmentService
    .hourPackages({ ...ownerQuery(owner), _limit: 50 }, { signal })
    .catch(() => undefined);
  if (reply && responseOk(reply.code)) return listResultItems(reply.result);
  if (!signal.aborted) toasts.loadFailed();
  return undefined;
}
