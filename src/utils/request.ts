import axios, { type AxiosError, type AxiosRequestConfig, isAxiosError, isCancel } from 'axios';
import { device } from '@/platform/device';
import { type ApiResponse, CANCELLED, failure, NO_REPLY } from './apiResponse';
import { isRecord } from './isRecord';
import { endSessionOn, readAccessToken } from './session';

export interface RequestConfig extends Omit<AxiosRequestConfig, 'headers' | 'signal'> {
  url: string;
  headers?: Record<string, string>;
  /** Sends no token, and a 10005 reply signs nobody out. */
  skipAuth?: boolean;
  /** Sends also those members of a body that are empty. */
  whole?: boolean;
  /** Sent in place of the stored one; a 10005 reply then signs nobody out. */
  token?: string;
  signal?: AbortSignal;
}

const SOURCES: Record<string, string> = { ios: '1', android: '2' };

export const baseHeaders = {
  Version: 'v2',
  Source: SOURCES[device.platform] ?? '0',
  Accept: 'application/json',
  'Content-Type': 'application/json; charset=utf-8',
};

const isEmpty = (value: unknown) =>
  value === '' || value === null || value === undefined || (Array.isArray(value) && value.length === 0);

/** The studio takes what is missing for unchanged: what has been emptied reaches it only in a `whole` body. */
const withoutEmpty = (data: unknown) =>
  isRecord(data) ? Object.fromEntries(Object.entries(data).filter(([, value]) => !isEmpty(value))) : data;

/** How long an answer may take, in milliseconds. */
export const TIMEOUT = 10000;

const client = axios.create({
  timeout: TIMEOUT,
  headers: {
    Timezone: device.timeZone,
    // A browser sends its own and refuses any other.
    ...(device.platform !== 'web' && {
      'User-Agent': `tavik (${device.systemName} ${device.systemVersion}; ${device.model})`,
    }),
  },
  transformRequest: [data => JSON.stringify(data)],
});

let pendingToken: Promise<string | undefined> | undefined;

function sharedToken() {
  pendingToken ??= readAccessToken()
    // What the phone can't read for the moment the app may still know.
    .catch(() => global.appStore?.getState().user.userToken?.access_token)
    .finally(() => {
      pendingToken = undefined;
    });
  return pendingToken;
}

/** How many rows a list has, which may come as text. */
const TOTALS = ['total_number', 'comment_total_number'];

/** The reply as the server wrote it; a failure where something else answered, as the sign-in page of a café's network. */
export function readReply<Result>(body: ApiResponse<Result>): ApiResponse<Result> {
  if (typeof body !== 'object' || !body) return failureReply(undefined);
  const result = (body.result ?? {}) as Record<string, unknown>;
  for (const name of TOTALS) if (typeof result[name] === 'string') result[name] = Number(result[name]);
  // Without any row.
  if (result.list === null) result.list = [];
  return body;
}

export function failureReply(error: unknown): ApiResponse<never> {
  const {
    code,
    message = '',
    response,
  } = (error ?? {}) as Partial<AxiosError<{ code?: unknown; msg?: unknown }>>;
  if (isCancel(error) || code === 'ERR_CANCELED') return failure(CANCELLED, '请求已取消');
  const body = response?.data;
  if (typeof body === 'object' && body?.msg) {
    return failure(typeof body.code === 'number' && body.code !== 0 ? body.code : NO_REPLY, String(body.msg));
  }
  if (code === 'ECONNABORTED' || /timeout/i.test(message)) {
    return failure(NO_REPLY, '请求超时，请检查本地服务或网络后重试');
  }
  return failure(
    NO_REPLY,
    isAxiosError(error) && !response ? '网络连接失败，请检查本地服务或网络后重试' : '请求失败，请稍后重试',
  );
}

async function fetch<Result = unknown>(config: RequestConfig): Promise<ApiResponse<Result>> {
  const { skipAuth = false, whole = false, token: given, headers, data, method, ...rest } = config;
  try {
    const token = skipAuth ? '' : (given ?? (await sharedToken()));
    const verb = (method || 'GET').toUpperCase();
    const reply = await client.request<ApiResponse<Result>>({
      ...rest,
      method: verb,
      ...(verb === 'GET' ? { params: data ?? rest.params } : { data: whole ? data : withoutEmpty(data) }),
      headers: { ...baseHeaders, ...(token !== undefined && { 'Access-Token': token }), ...headers },
    });
    if (!skipAuth && given === undefined) void endSessionOn(reply.data, token);
    return readReply(reply.data);
  } catch (error) {
    return failureReply(error);
  }
}

export const Request = { fetch };
