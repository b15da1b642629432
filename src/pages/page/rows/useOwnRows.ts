import { useImperativeHandle, useState } from 'react';
import type { PagedList, PagingQuery } from '@/store/held';
import { success } from '@/utils/apiResponse';
import { listOf } from '@/utils/listOf';
import type { ServiceFunction } from '@/utils/service';
import type { PageWidgetProps } from '../renderer/contract';
import { nextPage } from './nextPage';

/** What the studio sets for every block that lists rows of its own. */
export interface RowOptions {
  title?: string;
  layout_style?: number;
  /** "choose" where the studio has picked the items, which then stand in the block's data. */
  source_type?: string;
  /** Rows to a page where the server selects them; blocks of goods have a name of their own for it. */
  display_num?: number;
  goods_display_num?: number;
  sort_type?: number;
  category_ids?: number[];
}

interface Choice {
  /** Asks for all there are at once; the items in the block's data then count though the server selects. */
  all?: boolean;
  /** The most items that the server gives at once. */
  most?: number;
  /** The name under which the service takes the ids of picked items. */
  idsAs?: 'ids' | 'goods_ids';
  /** `false` stays with the first rows at the end of the page. */
  paged?: boolean;
  /** What the service is asked for besides. */
  query?: PagingQuery;
}

const nothing = success({ list: [], total_number: 0 });

/**
 * Loads the rows of a block that lists what the studio has picked or set rules for; undefined until they are there.
 *
 *     const articles = useOwnRows(props, articleService.list);
 */
export function useOwnRows<Row extends { id: number }>(
  props: Pick<PageWidgetProps<RowOptions, Row[]>, 'payload' | 'read' | 'onChange' | 'ref'>,
  service: ServiceFunction<PagingQuery, PagedList<Row>>,
  { all = false, most = 100, idsAs = 'ids', paged = true, query }: Choice = {},
): Row[] | undefined {
  const { payload, read, onChange, ref } = props;
  const [{ ask, picked }] = useState(() => {
    const { source_type, display_num, goods_display_num, sort_type, category_ids } = payload.options ?? {};
    const picked = source_type === 'choose';
    const ids = picked || all ? listOf(payload.picked ?? payload.data).map(({ id }) => id) : [];
    const rows = picked || all ? most : (display_num ?? goods_display_num);
    const rules = { sort_type, category_ids, [idsAs]: ids, ...query };
    const ask = async (page: number) =>
      picked && ids.length === 0 ? nothing : service({ page, rows, ...rules });
    return { ask, picked };
  });

  useImperativeHandle(ref, () => ({
    request: () => ask(1),
    onReachBottom: paged
      ? async () => {
          const further = await nextPage(read, ask, onChange);
          return further === 'end' && (picked || all) ? 'done' : further;
        }
      : undefined,
  }));
  return payload.isRequest === undefined ? undefined : listOf(payload.data);
}
