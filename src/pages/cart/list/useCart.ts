/*
 * Keeps the cart as two layers: the list last loaded, and `changes` laid over it by SKU, so that
 * an edit shows before the server has it. Each write adds its change, waits its turn in a single
 * queue and then reloads. `unsent` counts the writes that have no reply yet; the overlay is
 * dropped when a new list arrives while it is 0. Settling passes through the same queue, so it
 * follows the writes made before it.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useAppNavigation } from '@/components/navigation';
import { useLoad } from '@/components/useLoad';
import { useWrite, useWriteEach } from '@/components/useWrite';
import { settleAddition } from '@/models/cart';
import { type CartRowRecord, cartService } from '@/services/cart';
import { setCollected } from '@/services/goodsCollect';
import { resultOf } from '@/store/held';
import { useDispatch, useStore } from '@/store/hooks';
import { type ApiResponse, mapResult, succeeded } from '@/utils/apiResponse';
import { inTurn } from '@/utils/inTurn';
import { useLatest } from '@/utils/latest';
import { changeOnce } from '@/utils/once';
import { toasts } from '@/utils/toasts';
import { type CartChange, hasChange, skuIdsOf, totalsOf, withChanges } from './cartLines';

/**
 * The member's cart. The studio holds its lines, their ticks and their counts. A change shows at once, is sent after
 * those before it, and goes back when it is refused.
 */
export function useCart() {
  const navigation = useAppNavigation();
  const { isFocused } = useNavigation();
  const dispatch = useDispatch();
  const login = useStore(state => state.user.login);
  // For each SKU an object replaces fields of the line, `null` hides the line, and `undefined`
  // leaves it as listed.
  const [changes, setChanges] = useState<Parameters<typeof withChanges>[1]>({});
  const [unsent, setUnsent] = useState(0);
  // Made once and kept in state: a new queue at each render would let a later write overtake an
  // earlier one.
  const [sendInTurn] = useState(() => inTurn(1));

  const load = useLoad(
    async signal => {
      // The list is read only after this is done, while the total asked for below may arrive at
      // any time.
      await dispatch({ type: 'cart/putBack' });
      void dispatch({ type: 'cart/totalNum' });
      const reply = await cartService.list({}, { signal });
      if (succeeded(reply)) settleAddition();
      return reply;
    },
    { wait: !login, onReturn: true },
  );
  // Remembers the list last seen, so the overlay is looked at once for each new list, during the
  // render itself and not in an effect after it.
  const [listed, setListed] = useState(load.value);
  if (load.value !== listed) {
    setListed(load.value);
    // A list that was on its way during a change does not know it yet.
    if (unsent === 0) setChanges({});
  }
  const lines = withChanges(load.value?.list ?? [], changes);

  // An order that was still on its way takes its lines out while the member looks at them.
  const total = useStore(state => resultOf(state.cart.totalNum)?.total_num);
  // Read through a ref, so the effect below runs when the total changes and not at each edit of
  // the lines. A total of 3 against lines of 2 and 2 pieces counts as stale, but only when no load
  // or write is under way.
  const isStale = useLatest(
    () =>
      load.value !== undefined &&
      !load.loading &&
      unsent === 0 &&
      Number(total) !== lines.reduce((sum, line) => sum + line.goods_num, 0),
  );
  const { reload } = load;
  useEffect(() => {
    if (total !== undefined && isStale.current() && isFocused()) void reload();
  }, [total, isStale, isFocused, reload]);

  async function write(skuIds: number[], change: CartChange, send: () => Promise<ApiResponse>) {
    // Merges with what is held: a tick followed by a count of 3 keeps both fields. `null` and
    // `undefined` replace the entry whole, to hide the line or to drop its changes.
    const put = (next: CartChange | undefined) =>
      setChanges(held => ({
        ...held,
        ...Object.fromEntries(skuIds.map(id => [id, next && { ...held[id], ...next }])),
      }));
    put(change);
    setUnsent(count => count + 1);
    // The second function reads the cart afresh and tells whether the change is already in it.
    const reply = await sendInTurn(() =>
      changeOnce()<unknown>(send, async () =>
        mapResult(await cartService.list({}), ({ list }) => hasChange(list, skuIds, change)),
      ),
    );
    // Has to come before the reload, whose list clears the overlay only at 0. With two writes
    // waiting, the first reload finds 1 and keeps the second change on screen; the second finds 0
    // and clears.
    setUnsent(count => count - 1);
    if (!succeeded(reply)) {
      // Drops the held changes of these SKUs, so the lines fall back to the loaded list at once,
      // before the reload below.
      put(undefined);
      toasts.notDone(reply);
    }
    await load.reload();
  }

  const collect = useWriteEach(async (_id, wanted: CartRowRecord[]) => {
    // Two SKUs of the same goods share a `goods_id`, which is sent once.
    const goods = new Set(wanted.map(line => line.goods_id));
    const reply = await setCollected([...goods], true);
    if (succeeded(reply)) toasts.success('已收藏');
    else toasts.notDone(reply);
  });

  const [settle, settling] = useWrite(async () => {
    // An empty task that gets its turn after the writes queued before it, so the checkout doesn't
    // open ahead of them.
    await sendInTurn(async () => undefined);
    // The member may have gone to another page while the queue emptied.
    if (isFocused()) navigation.navigate('cart/orderFill', { cart_ids: totalsOf(lines).cart_ids });
  });

  return {
    login,
    lines,
    load,
    refresh: load.reload,
    check(wanted: CartRowRecord[], on: boolean) {
      const is_check = on ? 1 : 0;
      const goods_sku_ids = skuIdsOf(wanted);
      void write(goods_sku_ids, { is_check }, () => cartService.check({ goods_sku_ids, is_check }));
    },
    count({ goods_sku_id }: CartRowRecord, quantity: number) {
      void write([goods_sku_id], { goods_num: quantity }, () => cartService.edit({ goods_sku_id, quantity }));
    },
    remove(wanted: CartRowRecord[]) {
      const goods_sku_ids = skuIdsOf(wanted);
      void write(goods_sku_ids, null, () => cartService.del({ goods_sku_ids }));
    },
    collect: (wanted: CartRowRecord[]) => void collect(wanted[0]?.id ?? 0, wanted),
    settle: () => void settle(),
    settling,
  };
}

export type Cart = ReturnType<typeof useCart>;
