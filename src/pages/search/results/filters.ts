import type { GoodsListQuery } from '@/services/goods';

export type Panel = 'sort' | 'brand';
export type BarEntry = Panel | 'sales' | 'price';

/** Codes of the server; null is no order at all, which the member sees as the usual one. */
const PRICE_UP = 1;
const PRICE_DOWN = 2;
const SALES = 3;

export const sorts = [
  { title: '不限', id: null },
  { title: '新品优先', id: 7 },
  { title: '评价数从高到低', id: 11 },
] as const;

export interface Filters {
  sort: number | null;
  brandIds: number[];
}

export interface BarState {
  filters: Filters;
  /** What is open over the goods. */
  panel?: Panel;
}

/** What a press in the bar makes of it, and whether the goods are read anew. */
export function pressBar({ filters, panel }: BarState, entry: BarEntry): BarState & { reload: boolean } {
  const sortBy = (sort: number) => ({ filters: { ...filters, sort }, reload: true });
  if (entry === 'sales') return sortBy(SALES);
  if (entry === 'price') return sortBy(filters.sort === PRICE_UP ? PRICE_DOWN : PRICE_UP);
  return { filters, panel: panel ? undefined : entry, reload: entry === 'sort' };
}

interface EntryView {
  entry: BarEntry;
  title: string;
  lit: boolean;
  arrow?: 'up' | 'down' | 'both';
}

export function barView({ filters: { sort, brandIds }, panel }: BarState): EntryView[] {
  const isPrice = sort === PRICE_UP || sort === PRICE_DOWN;
  const arrowOf = (own: Panel) => (panel === own ? 'up' : 'down');
  return [
    { entry: 'sort', title: '综合', lit: !isPrice && sort !== SALES, arrow: arrowOf('sort') },
    { entry: 'sales', title: '销量', lit: sort === SALES },
    {
      entry: 'price',
      title: '价格',
      lit: isPrice,
      arrow: isPrice ? (sort === PRICE_UP ? 'up' : 'down') : 'both',
    },
    { entry: 'brand', title: '品牌', lit: brandIds.length > 0, arrow: arrowOf('brand') },
  ];
}

export const queryOf = (
  { sort, brandIds }: Filters,
  { keywords, categoryId }: { keywords: string; categoryId: number | undefined },
): GoodsListQuery => ({
  keywords,
  sort_type: sort,
  brand_ids: brandIds,
  category_ids: categoryId ? [categoryId] : [],
});
