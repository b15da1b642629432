import { apiUrl } from '@/config/config';
import { Alert } from './alert';
import type { ApiResponse } from './apiResponse';
import { type AreaOption, getAntAreaList } from './areaOptions';
import { Request } from './request';

export type { AreaOption };

/** An endpoint as the area tables hold it; the caller adds the data of each call. */
export interface ApiEndpoint {
  /** A path such as "/server/order/list", or a full address. */
  url: string;
  method: 'GET' | 'POST';
  headers?: Record<string, string>;
}

/** Calls the studio's server by such an endpoint. Its body goes out whole: what is empty in it counts too. */
const request = <Result = unknown>({
  url,
  ...call
}: ApiEndpoint & { data?: object; signal?: AbortSignal }): Promise<ApiResponse<Result>> =>
  Request.fetch({
    ...call,
    url: url.includes('http') ? url : apiUrl + url,
    transformRequest: data => JSON.stringify(data),
  });

export const fa = { toast: new Alert(), request, getAntAreaList };
