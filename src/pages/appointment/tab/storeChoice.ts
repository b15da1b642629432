interface StoreCandidates {
  requestedStoreId: string;
  cachedStoreId?: string;
  fallbackStoreId: string;
  /** The member's own store, which they may use whether it is on offer or not. */
  currentStoreId?: string;
  availableStoreIds?: string[];
}

/** The first candidate that the member may use, else the first store on offer; empty for none. */
export function resolveAppointmentStoreId({
  requestedStoreId,
  cachedStoreId = '',
  fallbackStoreId,
  currentStoreId = '',
  availableStoreIds = [],
}: StoreCandidates): string {
  const candidates = [requestedStoreId, cachedStoreId, currentStoreId, fallbackStoreId];
  const allowed = [currentStoreId, ...availableStoreIds];
  return candidates.find(id => id && allowed.includes(id)) ?? availableStoreIds.find(Boolean) ?? '';
}

export function validateCachedAppointmentStore({
  cachedStoreId = '',
  availableStoreIds,
}: {
  cachedStoreId?: string;
  availableStoreIds: string[];
}) {
  const offered = new Set(availableStoreIds.filter(Boolean));
  const valid = offered.has(cachedStoreId);
  const [only = ''] = offered;
  return {
    cachedStoreId: valid ? cachedStoreId : '',
    shouldRemoveCachedStore: cachedStoreId !== '' && !valid,
    /** The store to take when there is no other. */
    uniqueStoreId: offered.size === 1 ? only : '',
  };
}

export type AppointmentStoreView = 'loading' | 'error' | 'content' | 'empty';

export function resolveAppointmentStoreView({
  resolutionComplete,
  activeStoreId,
  requestFailed = false,
}: {
  resolutionComplete: boolean;
  activeStoreId: string;
  requestFailed?: boolean;
}): AppointmentStoreView {
  if (!resolutionComplete) return 'loading';
  if (requestFailed) return 'error';
  return activeStoreId ? 'content' : 'empty';
}
