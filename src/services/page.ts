/*
 * Builds one GET call per page address and runs each reply through `foundPage`, so a success
 * without a result reaches the caller as a 404 failure.
 */
import { type ApiResponse, failure, succeeded } from '@/utils/apiResponse';
import { type CallOptions, get } from '@/utils/service';
import type { PageRecord } from './pageRecords';

export const NO_SUCH_PAGE = failure(404, '页面不存在');

/** The studio answers with nothing when it has no such page. */
export const foundPage = (reply: ApiResponse<PageRecord>): ApiResponse<PageRecord> =>
  succeeded(reply) && !reply.result ? NO_SUCH_PAGE : reply;

/**
 * `compact: 1` stands before the spread, so a `compact` in `data` replaces it.
 */
function pageFunction<Data extends object>(path: string) {
  const load = get<object, PageRecord>(path);
  return async (data?: Data & { compact?: number }, options?: CallOptions) =>
    foundPage(await load({ compact: 1, ...data }, options));
}

export const pageService = {
  portal: pageFunction<object>('/server/page/portal'),
  info: pageFunction<{ id?: number | string }>('/server/page/info'),
  extra: pageFunction<{ sign?: number }>('/server/page/extra'),
};
