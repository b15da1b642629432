import { appointmentStoreKey, storeTimeZone } from '../api/contract';
import { readList } from '../api/readList';
import type { AppointmentClientContext, HourPackage, Id } from '../api/records';
import { normalizeAppointmentClientContext, responseOk } from '../api/replies';
import { appointmentService } from '../api/service';
import { readUsualStore } from './lastStore';
import { Part, tellUnread } from './useRecord';

/** Whose records are asked for, and at which store. */
export interface Owner {
  storeId: string;
  userId?: Id;
}

export const ownerQuery = ({ storeId, userId }: Owner) => ({ storeId, ...(userId && { userId }) });

/** The signed-in member as the store knows them, and the store itself. */
export interface MemberStore {
  context?: AppointmentClientContext | null;
  owner: Owner;
  /** Empty where it is not known. */
  timeZone: string;
  /** The last question failed; what an earlier one told still stands. */
  failed: boolean;
}

/** Before the member's own answer. */
const unreadStore = (storeId: string): MemberStore => ({
  owner: { storeId },
  timeZone: '',
  failed: false,
});

/** Without a store in the route it is the member's usual one. */
export async function readMemberStore(
  routeStoreId: string,
  signal: AbortSignal,
  last?: MemberStore,
): Promise<MemberStore> {
  const asked = routeStoreId || (await readUsualStore());
  const reply = await appointmentService.context({ storeId: asked }, { signal }).catch(() => undefined);
  if (!reply || !responseOk(reply.code)) return { ...(last ?? unreadStore(asked)), failed: true };
  const context = normalizeAppointmentClientContext(reply.result);
  const stores = [context?.currentStore, ...(context?.stores ?? [])];
  const storeId = stores.map(appointmentStoreKey).find(Boolean) ?? asked;
  const owner = { storeId, userId: context?.currentMember?.userId };
  return { context, owner, timeZone: storeTimeZone(stores, storeId), failed: false };
}

export interface MemberHours {
  store: MemberStore;
  /** Absent until they have been read, and after a read that failed. */
  packages?: HourPackage[];
}

/** The member's class hours at a store; `show` gets the store as soon as it is known. */
export async function readMemberHours(
  routeStoreId: string,
  signal: AbortSignal,
  show: (hours: MemberHours) => void,
  last?: MemberHours,
): Promise<MemberHours | Part<MemberHours>> {
  const store = await readMemberStore(routeStoreId, signal, last?.store);
  const { owner } = store;
  if (signal.aborted || !owner.storeId) return store.failed ? new Part({ store }) : { store };
  show({ ...last, store });
  const packages = await readList(() =>
    appointmentService.hourPackages({ ...ownerQuery(owner), _limit: 50 }, { signal }),
  );
  if (!packages) tellUnread(signal);
  const hours = { store, packages };
  return packages && !store.failed ? hours : new Part(hours);
}
