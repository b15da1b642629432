/*
 * Pins down the pure helpers from which the flash sale block builds its queries, hour labels and
 * sold share. Those that depend on the time take it as an argument, so no clock has to be faked
 * here.
 */
import type { SeckillListItem } from '@/services/seckill';
import { firstHour, hourQuery, hourState, saleQuery, soldShare } from './hours';

test('the present hour comes first, or the first of the day', () => {
  expect([14, 9].map(now => firstHour([10, 14, 20], now))).toEqual([14, 10]);
  expect(firstHour([], 9)).toBeUndefined();
  expect([10, 14, 20].map(hour => hourState(hour, 14))).toEqual(['已结束', '进行中', '即将开始']);
});

test('an hour is asked for from its first to its last second', () => {
  const now = new Date(2026, 5, 1, 14, 20).getTime();
  // The window is the whole hour in seconds, not the time left from 14:20. Its end is the last
  // second that counts, 14:59:59, hence 3599.
  const start_time = new Date(2026, 5, 1, 14).getTime() / 1000;
  expect(hourQuery(14, now)).toEqual({ hours: [14], start_time, end_time: start_time + 3599 });
  expect(hourQuery(undefined, now)).toEqual({});
});

test('picked goods are asked for by their sales and by themselves', () => {
  const picked = [{ id: 7, seckill_id: 1 }];
  // A goods_sort of "choose" parses to NaN, so none is sent; "2" below goes out as the number 2.
  expect(saleQuery({ source_type: 'choose', hours: [10], goods_sort: 'choose' }, picked)).toEqual({
    rows: 200,
    hours_type: 1,
    ids: [1],
    goods_ids: [7],
  });
  expect(
    saleQuery({ source_type: 'auto', hours: null, goods_display_num: 6, goods_sort: '2' }, picked),
  ).toEqual({
    rows: 6,
    hours_type: 2,
    goods_sort: 2,
  });
});

// 1 of 3 is rounded to 33.3; with nothing sold or left, the division by zero is avoided.
test.each([
  [1, 2, 33.3],
  [5, 0, 100],
  [0, 0, 0],
])('%d sold and %d left are %d per cent', (seckill_sale_num, seckill_stock, share) => {
  expect(soldShare({ seckill_sale_num, seckill_stock } as SeckillListItem)).toBe(share);
});
