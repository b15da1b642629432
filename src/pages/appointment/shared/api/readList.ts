import type { AppointmentListResult, AppointmentResponse } from './contract';
import { listResultItems, responseOk } from './replies';

/** The rows of a list; nothing when it can't be asked for or read. */
export async function readList<Item>(
  ask: () => Promise<AppointmentResponse<AppointmentListResult<Item>>>,
): Promise<Item[] | undefined> {
  try {
    const { code, result } = await ask();
    return responseOk(code) ? listResultItems(result) : undefined;
  } catch {
    return undefined;
  }
}
