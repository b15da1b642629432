import { useImperativeHandle, useState } from 'react';
import type { PagedList, PagingQuery } from '@/store/held';
import type { ServiceFunction } from '@/utils/service';
import type { PageWidgetProps } from '../shared/contract';
import { listOf } from './listOf';

export interface ListOptions {
  /** "choose" where the studio has picked the items, which then stand in the block's data. */
  source_type?: string;
  sort_type?: number;
  category_ids?: number[];
}

const nothing = { code: 0, msg: '', result: { list: [], total_number: 0 } };

/** Loads the rows of a block that lists what the studio has picked or set rules for; undefined until they are there. */
export function useOwnList<Row extends { id: number }>(
  { payload, ref }: Pick<PageWidgetProps<ListOptions, Row[]>, 'payload' | 'ref'>,
  service: ServiceFunction<PagingQuery, PagedList<Row>>,
  fields?: PagingQuery,
): Row[] | undefined {
  const [{ source_type, ...query }] = useState(() => {
    const { source_type, sort_type, category_ids } = payload.options ?? {};
    const ids = listOf(payload.data).map(({ id }) => id);
    return { source_type, page: 1, rows: 100, sort_type, category_ids, ids, ...fields };
  });
  useImperativeHandle(ref, () => ({
    request: async () => (source_type === 'choose' && query.ids.length === 0 ? nothing : service(query)),
  }));
  return payload.isRequest === undefined ? undefined : listOf(payload.data);
}
