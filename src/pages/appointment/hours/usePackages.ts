import { type MemberHours, readMemberHours } from '../shared/screen/memberRecords';
import { useRecord } from '../shared/screen/useRecord';

/** The member's class-hour packages at one store. */
export const usePackages = (routeStoreId: string, loggedIn: boolean) =>
  useRecord<MemberHours>((signal, _show, last) => readMemberHours(routeStoreId, signal, last), {
    wait: !loggedIn,
  });
