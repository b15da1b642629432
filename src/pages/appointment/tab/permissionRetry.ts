import type { Id } from '../shared/api/records';

/** Asks a second time, and never a third, when the member may not use the store that was asked for. */
export async function requestWithAppointmentStorePermissionRetry<Response>({
  storeId,
  request,
  shouldRetry,
  resolveRetryStoreId,
  onRetry,
}: {
  storeId: Id;
  request: (storeId: Id) => Promise<Response>;
  shouldRetry: (response: Response) => boolean;
  resolveRetryStoreId: () => Promise<Id>;
  onRetry?: (storeId: Id) => void;
}): Promise<{ response: Response; storeId: Id; retried: boolean }> {
  const response = await request(storeId);
  const next = shouldRetry(response) ? await resolveRetryStoreId() : '';
  if (!next) return { response, storeId, retried: false };
  onRetry?.(next);
  return { response: await request(next), storeId: next, retried: true };
}
