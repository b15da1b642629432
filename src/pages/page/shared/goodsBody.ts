import type { PageModule } from '@/services/pageRecords';
import { listOf } from '@/utils/listOf';

const LISTS = new Set(['goods_list', 'goods_relation']);

/** The body of an offered goods: its lists show the goods that came with it and load none. */
export const goodsBody = (body2: PageModule[] | undefined): PageModule[] =>
  listOf(body2).map(block => (LISTS.has(block.type) ? { ...block, type: 'goods' } : block));
