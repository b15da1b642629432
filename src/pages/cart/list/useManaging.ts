/*
 * Keeps the managing mode and the ids chosen in it, and wraps the cart's actions so that they act
 * on the chosen lines or, with none, show a notice.
 */
import { useState } from 'react';
import { askFirst } from '@/components/askFirst';
import type { CartRowRecord } from '@/services/cart';
import { toasts } from '@/utils/toasts';
import type { Cart } from './useCart';

/** The mode in which lines are chosen to be deleted or kept for later, apart from their ticks. */
export function useManaging(cart: Cart) {
  const [on, setOn] = useState(false);
  const [ids, setIds] = useState<number[]>([]);
  const { lines, load } = cart;
  // Ends the mode during the render in which the last line is gone; while a load is running the
  // lines may still come.
  if (on && lines.length === 0 && !load.loading) setOn(false);
  const chosen = lines.filter(line => ids.includes(line.id));

  const withChosen = (act: (chosen: CartRowRecord[]) => void) => () => {
    if (chosen.length === 0) toasts.info('您还没有选择商品哦');
    else act(chosen);
  };
  return {
    on: on && lines.length > 0,
    toggle: () => setOn(!on),
    chosen,
    choose: ({ id }: CartRowRecord, isChosen: boolean) =>
      setIds(isChosen ? [...ids, id] : ids.filter(one => one !== id)),
    chooseAll: (all: boolean) => setIds(all ? lines.map(line => line.id) : []),
    collect: withChosen(cart.collect),
    remove: withChosen(wanted =>
      askFirst(`确认将这${wanted.length}个宝贝删除?`, () => cart.remove(wanted), {
        label: '删除',
        final: true,
      }),
    ),
  };
}

export type Managing = ReturnType<typeof useManaging>;
