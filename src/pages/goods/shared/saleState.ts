import { useCallback, useSyncExternalStore } from 'react';
import type { SeckillActivity } from '@/services/seckill';
import { Time } from '@/utils/time';

type Sale = Pick<SeckillActivity, 'start_time' | 'end_time' | 'is_show'>;
export type SaleState = 'ahead' | 'running' | 'ended';

/** On the button that buys. */
export const SALE_LABELS: Record<SaleState, string> = {
  ahead: '暂未开始',
  running: '立即抢购',
  ended: '活动已结束',
};

const STATES = ['ahead', 'running', 'ended'] as const;

export const saleState = ({ start_time, end_time, is_show }: Sale, now: number): SaleState =>
  is_show === 0 ? 'ended' : STATES[Time.status(start_time, end_time, now)];

/** Timers take no more. */
const LONGEST = 2 ** 31 - 1;

/** The state of a flash sale, which changes while the member looks on. */
export function useSaleState(sale: Sale | undefined): SaleState | undefined {
  const subscribe = useCallback(
    (changed: () => void) => {
      let timer: ReturnType<typeof setTimeout>;
      function wait() {
        const state = sale && saleState(sale, Date.now());
        if (!sale || state === 'ended') return;
        // A state lasts through the very second that ends it.
        const next = ((state === 'ahead' ? sale.start_time : sale.end_time) + 1) * 1000;
        const check = () => {
          changed();
          wait();
        };
        timer = setTimeout(check, Math.min(LONGEST, Math.max(next - Date.now(), 10)));
      }
      wait();
      return () => clearTimeout(timer);
    },
    [sale],
  );
  const read = () => sale && saleState(sale, Date.now());
  return useSyncExternalStore(subscribe, read, read);
}
