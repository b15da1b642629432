import axios from 'axios';
import { apiUrl } from '@/config/config';
import { type ApiResponse, failure, NO_REPLY } from '@/utils/apiResponse';
import { type AreaOption, getAntAreaList } from '@/utils/areaOptions';
import { baseHeaders, failureReply, readReply, TIMEOUT } from '@/utils/request';
import { endSessionOn, readAccessToken } from '@/utils/session';
import { Alert } from './alert';

export type { AreaOption };

/** An endpoint as the area tables hold it; the caller adds the data of each call. */
export interface ApiEndpoint {
  /** A path such as "/server/order/list", or a full address. */
  url: string;
  method: 'GET' | 'POST';
  headers?: Record<string, string>;
}

/** The older way to call the studio's server: it sends a body whole. */
async function request<Result = unknown>({
  url,
  method,
  headers,
  data,
  signal,
}: ApiEndpoint & { data?: object; signal?: AbortSignal }): Promise<ApiResponse<Result>> {
  try {
    const token = await readAccessToken();
    const reply = await axios.request<ApiResponse<Result>>({
      url: url.includes('http') ? url : apiUrl + url,
      method,
      signal,
      timeout: TIMEOUT,
      ...(method === 'GET' ? { params: data } : { data }),
      headers: { ...baseHeaders, ...(token !== undefined && { 'Access-Token': token }), ...headers },
    });
    void endSessionOn(reply.data, token);
    return readReply(reply.data);
  } catch (error) {
    return failure(NO_REPLY, failureReply(error).msg);
  }
}

export const fa = { toast: new Alert(), request, getAntAreaList };
