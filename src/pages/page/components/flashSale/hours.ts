import type { SeckillListItem } from '@/services/seckill';
import type { PagingQuery } from '@/store/held';
import { listOf } from '@/utils/listOf';
import { Time } from '@/utils/time';

export interface FlashSaleOptions {
  layout_style?: number;
  /** Whole hours of the day; the goods of one are shown at a time. */
  hours?: number[] | null;
  source_type?: string;
  goods_display_num?: number;
  goods_sort?: number | string;
  /** Set on the phone: the hour whose goods the block holds. */
  hour?: number;
}

/** The goods that the studio has picked, as the page brings them. */
export type PickedSale = Pick<SeckillListItem, 'id' | 'seckill_id'>;

const MOST_PICKED = 200;

/** What the block's goods are asked for by, but for their hour and page. */
export function saleQuery(options: FlashSaleOptions, picked: PickedSale[]): PagingQuery {
  const { hours, source_type, goods_display_num, goods_sort } = options;
  const sort = Number.parseInt(String(goods_sort), 10);
  const isPicked = source_type === 'choose';
  return {
    rows: isPicked ? MOST_PICKED : goods_display_num,
    hours_type: listOf(hours).length > 0 ? 1 : 2,
    ...(sort > 0 && { goods_sort: sort }),
    ...(isPicked && { ids: picked.map(one => one.seckill_id), goods_ids: picked.map(one => one.id) }),
  };
}

export function hourQuery(hour: number | undefined, now: number): PagingQuery {
  if (hour === undefined) return {};
  const [start_time, end_time] = Time.getHourTimes(hour, now);
  return { hours: [hour], start_time, end_time };
}

/** The hour of the day. */
export const hourOf = (now: number): number => new Date(now).getHours();

/** The hour that is shown first: the present one, if the block has it. */
export const firstHour = (hours: number[], now: number) => (hours.includes(now) ? now : hours[0]);

export function hourState(hour: number, now: number): string {
  if (hour === now) return '进行中';
  return hour < now ? '已结束' : '即将开始';
}

/** Per cent, with one decimal where it has one. */
export function soldShare({ seckill_sale_num, seckill_stock }: SeckillListItem): number {
  const sold = Math.trunc(Number(seckill_sale_num)) || 0;
  const all = sold + (Math.trunc(Number(seckill_stock)) || 0);
  return all > 0 ? Math.round((sold / all) * 1000) / 10 : 0;
}
