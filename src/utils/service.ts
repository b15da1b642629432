import { API_SERVER } from '@/config/config';
import type { ApiResponse } from './apiResponse';
import { Request, type RequestConfig } from './request';

export type ServiceFunction<Data = unknown, Result = unknown> = (data?: Data) => Promise<ApiResponse<Result>>;

const plainFunction =
  (method: string) =>
  <Data extends object = Record<string, unknown>, Result = unknown>(
    path: string,
  ): ServiceFunction<Data, Result> =>
  (data = {} as Data) =>
    Request.fetch<Result>({ url: API_SERVER + path, method, data });

/** The plain service functions: `get<Data, Result>('/server/area/operation')`. */
export const get = plainFunction('GET');
export const post = plainFunction('POST');

export interface ServiceEndpoint {
  url: string;
  method?: string;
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

type TableFunction<Endpoint extends ServiceEndpoint> = (
  data?: Endpoint extends { transformRequest: (data: infer Data) => unknown } ? Data : object,
) => Promise<
  Endpoint extends { transformResponse: (reply: never) => infer Result } ? Awaited<Result> : ApiResponse
>;

export function createService<Table extends Record<string, ServiceEndpoint>>(
  table: Table,
  { baseURL = API_SERVER, timeout, headers }: ServiceOptions = {},
): { [Name in keyof Table]: TableFunction<Table[Name]> } {
  const build = (endpoint: ServiceEndpoint) => {
    return async (data: object = {}) => {
      const limit = endpoint.timeout || timeout;
      const config: RequestConfig = {
        url: baseURL + endpoint.url,
        method: endpoint.method,
        data: endpoint.transformRequest ? endpoint.transformRequest(data as never) : data,
        headers: { ...headers, ...endpoint.headers },
        ...(limit ? { timeout: limit } : {}),
      };
      const reply = await Request.fetch<never>(config);
      return endpoint.transformResponse ? endpoint.transformResponse(reply) : reply;
    };
  };
  return Object.fromEntries(Object.entries(table).map(([name, endpoint]) => [name, build(endpoint)])) as {
    [Name in keyof Table]: TableFunction<Table[Name]>;
  };
}
