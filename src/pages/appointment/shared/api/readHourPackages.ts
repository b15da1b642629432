/*
 * Reads up to 50 hour packages for an owner and reports a failed read by toast.
 */
import { toasts } from '@/utils/toasts';
import { type Owner, ownerQuery } from '../screen/useMemberStore';
import { appointmentLoadErrorMessage } from './errors';
import { readList } from './readList';
import type { HourPackage } from './records';
import { appointmentService } from './service';

/** The member's packages; nothing, and a message, when they can't be read. */
export async function readHourPackages(
  owner: Owner,
  signal: AbortSignal,
): Promise<HourPackage[] | undefined> {
  const packages = await readList(() =>
    appointmentService.hourPackages({ ...ownerQuery(owner), _limit: 50 }, { signal }),
  );
  // `readList` gives undefined for any rejection, so the signal tells a cancelled read, which
  // stays silent, from a failed one.
  if (!packages && !signal.aborted) toasts.loadFailed(appointmentLoadErrorMessage());
  return packages;
}
