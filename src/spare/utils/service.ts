/*
 * Turns a table of endpoints into an object of typed functions with the same names. A call shapes
 * its data, merges the table's options with those of the entry, goes through Request.fetch and
 * then shapes the reply.
 */
import { API_SERVER } from '@/config/config';
import type { ApiResponse } from '@/utils/apiResponse';
import { Request } from '@/utils/request';
import type { CallOptions } from '@/utils/service';

interface ServiceEndpoint {
  url: string;
  method?: string;
  headers?: Record<string, string>;
  timeout?: number;
  /**
   * A parameter of type never lets an entry declare whatever data type it needs; TableFunction
   * reads that type back for the caller.
   */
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
    const { url, method, transformRequest, transformResponse } = endpoint;
    // An entry's 20 wins over a table's 5000, while 0 or nothing takes the 5000. With neither, no
    // timeout is passed on at all.
    const limit = endpoint.timeout || timeout;
    const reply = await Request.fetch<never>({
      url: baseURL + url,
      method,
      data: transformRequest ? transformRequest(data as never) : data,
      headers: { ...headers, ...endpoint.headers },
      signal,
      token,
      ...(limit && { timeout: limit }),
    });
    // transformResponse gets the whole reply, failures included, so it must cope with a missing
    // result.
    return transformResponse ? transformResponse(reply) : reply;
  };

/**
 * Awaited because the endpoint function is async: a transformResponse that returns a promise still
 * gives the caller its plain value.
 */
type TableFunction<Endpoint extends ServiceEndpoint> = (
  data?: Endpoint extends { transformRequest: (data: infer Data) => unknown } ? Data : object,
  options?: CallOptions,
) => Promise<
  Endpoint extends { transformResponse: (reply: never) => infer Result } ? Awaited<Result> : ApiResponse
>;

/** A service function for each entry, for endpoints that need headers, a time-out or another form of their data. */
export const createService = <Table extends Record<string, ServiceEndpoint>>(
  table: Table,
  options?: ServiceOptions,
) =>
  Object.fromEntries(
    Object.entries(table).map(([name, endpoint]) => [name, endpointFunction(endpoint, options)]),
  ) as { [Name in keyof Table]: TableFunction<Table[Name]> };
