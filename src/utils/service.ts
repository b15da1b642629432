import { API_SERVER } from '@/config/config';
import type { ApiResponse } from './apiResponse';
import { Request } from './request';

export interface CallOptions {
  /** Ends the request: its reply then has code 499. */
  signal?: AbortSignal;
  /** The access token of another sign-in than the stored one. */
  token?: string;
}

/** Data can be left out where none of it is required. */
export type Asked<Data> =
  Record<never, never> extends Data
    ? [data?: Data, options?: CallOptions]
    : [data: Data, options?: CallOptions];

export type ServiceFunction<Data = object, Result = unknown> = (
  ...asked: Asked<Data>
) => Promise<ApiResponse<Result>>;

const plainFunction =
  (method: string, whole?: boolean) =>
  <Data extends object = Record<string, unknown>, Result = unknown>(url: string, timeout?: number) =>
    (async (data: object = {}, { signal, token }: CallOptions = {}) =>
      Request.fetch({
        url: API_SERVER + url,
        method,
        whole,
        data,
        signal,
        token,
        ...(timeout && { timeout }),
      })) as ServiceFunction<Data, Result>;

/** The plain service functions: `get<Data, Result>('/server/area/operation')`. */
export const get = plainFunction('GET');
/** Leaves out what is empty: the studio keeps what it has there. */
export const post = plainFunction('POST');
/**
 * For a record that takes the place of the one before: what has been emptied is sent as well. A form tells `useSend` so
 * with `emptied: false`.
 */
export const postWhole = plainFunction('POST', true);
