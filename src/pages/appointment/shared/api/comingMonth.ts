import { appointmentUpcomingRange, type InstantRange } from '../time/time';
import { storeTimeZone } from './contract';
import { listResultItems, responseOk } from './replies';
import { appointmentService } from './service';

const DAYS = 31;

/** Today and the next 30 days as the store's calendar has them; throws when that can't be told. */
export async function readComingMonth(storeId: string): Promise<InstantRange> {
  const { code, msg, result } = await appointmentService.storeOptions();
  if (!responseOk(code)) throw new Error(msg);
  return appointmentUpcomingRange(storeTimeZone(listResultItems(result), storeId), DAYS, Date.now());
}
