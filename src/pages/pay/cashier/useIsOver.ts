import { useEffect } from 'react';
import { useLoad } from '@/components/useLoad';
import { useTime } from '@/components/useTime';
import { findOrder } from './findOrder';

/**
 * Whether the order can't be paid any more, as the studio tells it: when the cashier opens or comes back, when the time
 * to pay has passed, and when `ask` asks.
 */
export function useIsOver(pay_sn: string): { isOver: boolean; ask: () => void } {
  const { value: order, reload } = useLoad(() => findOrder(pay_sn), {
    subject: pay_sn,
    onReturn: true,
    quiet: true,
  });
  const deadline = order?.extend_order_points_exchange?.payable_time;
  const isLate = useTime(now => deadline !== undefined && now >= deadline * 1000);
  useEffect(() => {
    if (isLate) void reload();
  }, [isLate, reload]);
  return {
    isOver: order !== undefined && !order.if_pay && !(order.payment_time > 0),
    ask: () => void reload(),
  };
}
