import type { ApiResponse } from '@/utils/apiResponse';

export interface PagedList<Item> {
  list: Item[];
  total_number: number;
}

export interface PagingQuery {
  page?: number;
  rows?: number;
  [filter: string]: unknown;
}

/** What a state key holds: its initial record, or the last reply. */
export type Held<Result, Initial = Partial<Result>> =
  { code?: undefined; msg?: undefined; result?: Initial } | ApiResponse<Result>;

export const emptyList = <Item>(): Held<PagedList<Item>, PagedList<Item>> => ({
  result: { list: [], total_number: 0 },
});

export const emptyInfo = <Result>(): Held<Result, { info: Record<string, never> }> => ({
  result: { info: {} },
});

export const emptyReply = <Result = unknown>(): Held<Result> => ({});

/** For replies that are read as `result.x` before the first one has come. */
export const emptyResult = <Result = unknown>(): Held<Result> => ({ result: {} });

/** What the last successful reply brought; undefined before one and after a refusal. */
export const resultOf = <Result>(held: Held<Result, unknown> | undefined): Result | undefined =>
  held?.code === 0 ? (held.result ?? undefined) : undefined;
