/**
 * Works out from counts of unsure type whether another page follows; what is negative or no finite
 * number counts as 0.
 */
export function toNonNegativeInteger(value: unknown): number {
  const number = Number(value);
  return Number.isFinite(number) ? Math.max(0, Math.floor(number)) : 0;
}

interface ReceivedPage {
  totalNumber: unknown;
  rows: unknown;
  currentPage: unknown;
  receivedCount: number;
}

export function resolvePaginationState({ totalNumber, rows, currentPage, receivedCount }: ReceivedPage) {
  const size = toNonNegativeInteger(rows);
  const page = Math.max(1, toNonNegativeInteger(currentPage));
  // 45 rows at 20 a page make 3 pages, so page 3 is the last.
  const pageCount = size > 0 ? Math.ceil(toNonNegativeInteger(totalNumber) / size) : 0;
  const fetchAllow = page < pageCount;
  return { nextPage: page + 1, fetchAllow, noMore: receivedCount === 0 || !fetchAllow };
}
