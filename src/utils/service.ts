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

export interface ServiceEndpoint {
  url: string;
  method?: string;
  whole?: boolean;
  headers?: Record<string, string>;
  timeout?: number;
  transformRequest?: (data: never) => unknown;
  transformResponse?: (reply: ApiResponse<never>) => unknown;
}

interface ServiceOptions {
  baseURL?: string;
  timeout?: number;
  headers?: Record<string, string>;
}

const endpointFunction =
  (endpoint: ServiceEndpoint, { baseURL = API_SERVER, timeout, headers }: ServiceOptions = {}) =>
  async (data: object = {}, { signal, token }: CallOptions = {}): Promise<unknown> => {
    const { url, method, whole, transformRequest, transformResponse } = endpoint;
    const limit = endpoint.timeout || timeout;
    const reply = await Request.fetch<never>({
      url: baseURL + url,
      method,
      whole,
      data: transformRequest ? transformRequest(data as never) : data,
      headers: { ...headers, ...endpoint.headers },
      signal,
      token,
      ...(limit && { timeout: limit }),
    });
    return transformResponse ? transformResponse(reply) : reply;
  };

const plainFunction =
  (method: string, whole?: boolean) =>
  <Data extends object = Record<string, unknown>, Result = unknown>(url: string, timeout?: number) =>
    endpointFunction({ url, method, whole, timeout }) as ServiceFunction<Data, Result>;

/** The plain service functions: `get<Data, Result>('/server/area/operation')`. */
export const get = plainFunction('GET');
/** Leaves out what is empty: the studio keeps what it has there. */
export const post = plainFunction('POST');
/**
 * For a record that takes the place of the one before: what has been emptied is sent as well. A form tells `useSend` so
 * with `emptied: false`.
 */
export const postWhole = plainFunction('POST', true);

type TableFunction<Endpoint extends ServiceEndpoint> = (
  data?: Endpoint extends { transformRequest: (data: infer Data) => unknown } ? Data : object,
  options?: CallOptions,
) => Promise<
  Endpoint extends { transformResponse: (reply: never) => infer Result } ? Awaited<Result> : ApiResponse
>;

/** The same for endpoints that need headers, a time-out or another form of their data: a function for each entry. */
export const createService = <Table extends Record<string, ServiceEndpoint>>(
  table: Table,
  options?: ServiceOptions,
) =>
  Object.fromEntries(
    Object.entries(table).map(([name, endpoint]) => [name, endpointFunction(endpoint, options)]),
  ) as { [Name in keyof Table]: TableFunction<Table[Name]> };
