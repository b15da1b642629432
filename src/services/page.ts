import { type CallOptions, get } from '@/utils/service';
import type { PageRecord } from './pageRecords';

function pageFunction<Data extends object>(path: string) {
  const load = get<object, PageRecord>(path);
  return (data?: Data & { compact?: number }, options?: CallOptions) =>
    load({ compact: 1, ...data }, options);
}

export const pageService = {
  portal: pageFunction<object>('/server/page/portal'),
  info: pageFunction<{ id?: number | string }>('/server/page/info'),
  extra: pageFunction<{ sign?: number }>('/server/page/extra'),
};
