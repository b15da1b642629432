import type { PageModule } from '@/services/pageRecords';
import type { PagedList } from '@/store/held';
import { type ApiResponse, succeeded } from '@/utils/apiResponse';
import { listOf } from '@/utils/listOf';
import type { Further } from '../renderer/contract';

/** Adds the next page to the rows that a block then holds: they can change while it comes. */
export async function nextPage<Row extends { id: number }>(
  read: () => PageModule<object, Row[]>,
  ask: (page: number) => Promise<ApiResponse<PagedList<Row>>>,
  onChange: (block: PageModule<object>) => void,
): Promise<Further> {
  const page = (read().page ?? 1) + 1;
  const reply = await ask(page);
  if (!succeeded(reply)) return 'failed';
  const list = listOf(reply.result.list);
  if (list.length === 0) return 'end';
  // Rows move between pages while the member scrolls.
  const block = read();
  const held = listOf(block.data);
  const known = new Set(held.map(({ id }) => id));
  onChange({ ...block, page, data: [...held, ...list.filter(({ id }) => !known.has(id))] });
  return 'more';
}
