import { useImperativeHandle, useState } from 'react';
import type { PagedList, PagingQuery } from '@/store/held';
import { success } from '@/utils/apiResponse';
import { useLatest } from '@/utils/latest';
import { listOf } from '@/utils/listOf';
import type { ServiceFunction } from '@/utils/service';
import type { PageWidgetProps } from './contract';
import { nextPage } from './nextPage';

/** What the studio sets for every block that lists rows of its own. */
export interface RowOptions {
  /** "choose" where the studio has picked the items, which then stand in the block's data. */
  source_type?: string;
  sort_type?: number;
  category_ids?: number[];
}

interface Choice {
  /** Rows to a page where the server selects them; what the block's data held before is then not asked for. */
  display?: number;
  /** The most items that the server gives at once of those that the studio has picked. */
  mostPicked?: number;
  /** The name under which the service takes their ids. */
  idsAs?: 'ids' | 'goods_ids';
  /** Goes on with further rows at the end of the page; else the first are all. */
  paged?: boolean;
  /** What the service is asked for besides. */
  query?: PagingQuery;
}

const nothing = success({ list: [], total_number: 0 });

/**
 * Loads the rows of a block that lists what the studio has picked or set rules for; undefined until they are there.
 *
 *     const albums = useOwnRows(props, albumService.list);
 *     const articles = useOwnRows(props, articleService.list, { display: 10, paged: true });
 */
export function useOwnRows<Row extends { id: number }>(
  props: Pick<PageWidgetProps<RowOptions, Row[]>, 'payload' | 'onChange' | 'ref'>,
  service: ServiceFunction<PagingQuery, PagedList<Row>>,
  { display, mostPicked = 100, idsAs = 'ids', paged = false, query }: Choice = {},
): Row[] | undefined {
  const { payload, onChange, ref } = props;
  const latest = useLatest(props);
  const [{ ask, picked }] = useState(() => {
    const { source_type, sort_type, category_ids } = payload.options ?? {};
    const picked = source_type === 'choose';
    const ids = picked || display === undefined ? listOf(payload.data).map(({ id }) => id) : [];
    const rows = picked ? mostPicked : (display ?? mostPicked);
    const rules = { sort_type, category_ids, [idsAs]: ids, ...query };
    const ask = async (page: number) =>
      picked && ids.length === 0 ? nothing : service({ page, rows, ...rules });
    return { ask, picked };
  });

  useImperativeHandle(ref, () => ({
    request: () => ask(1),
    onReachBottom: paged
      ? async () => {
          const further = await nextPage(() => latest.current.payload, ask, onChange);
          return picked && further === 'end' ? 'more' : further;
        }
      : undefined,
  }));
  return payload.isRequest === undefined ? undefined : listOf(payload.data);
}
