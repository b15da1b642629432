import type { PageModule, PageRecord } from '@/services/pageRecords';
import { listOf } from './listOf';

/** Blocks that elsewhere load goods show in a goods' own body those that came with it. */
const STILL = new Set(['goods_list', 'goods_relation']);

/** The page that a flash sale or an exchange of coins shows below its goods. */
export const goodsBody = (body2: PageModule[] | undefined): Partial<PageRecord> => ({
  background_color: '#FFFFFF',
  body: listOf(body2).map(block => (STILL.has(block.type) ? { ...block, type: 'goods' } : block)),
});
