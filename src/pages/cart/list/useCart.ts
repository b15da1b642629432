import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useAppNavigation } from '@/components/navigation';
import { useLoad } from '@/components/useLoad';
import { useWrite } from '@/components/useWrite';
import { type CartRowRecord, cartService } from '@/services/cart';
import { goodsCollectService } from '@/services/goodsCollect';
import { useDispatch, useStore } from '@/store/hooks';
import { type ApiResponse, reasonOf, succeeded } from '@/utils/apiResponse';
import { inTurn } from '@/utils/inTurn';
import { toasts } from '@/utils/toasts';
import { type CartChange, skuIdsOf, totalsOf, withChanges } from './cartLines';

/**
 * The member's cart. The studio holds its lines, their ticks and their counts. A change shows at once, is sent after
 * those before it, and goes back when it is refused.
 */
export function useCart() {
  const navigation = useAppNavigation();
  const { isFocused } = useNavigation();
  const dispatch = useDispatch();
  const login = useStore(state => state.user.login);
  const [changes, setChanges] = useState<Parameters<typeof withChanges>[1]>({});
  const [unsent, setUnsent] = useState(0);
  const [sendInTurn] = useState(() => inTurn(1));

  const load = useLoad(
    signal => {
      void dispatch({ type: 'cart/totalNum' });
      return cartService.list({}, { signal });
    },
    { wait: !login, onReturn: true },
  );
  const [listed, setListed] = useState(load.value);
  if (load.value !== listed) {
    setListed(load.value);
    // A list that was on its way during a change does not know it yet.
    if (unsent === 0) setChanges({});
  }
  const lines = withChanges(load.value?.list ?? [], changes);

  async function write(skuIds: number[], change: CartChange, send: () => Promise<ApiResponse>) {
    const put = (next: CartChange | undefined) =>
      setChanges(held => ({
        ...held,
        ...Object.fromEntries(skuIds.map(id => [id, next && { ...held[id], ...next }])),
      }));
    put(change);
    setUnsent(count => count + 1);
    const reply = await sendInTurn(send);
    setUnsent(count => count - 1);
    if (!succeeded(reply)) {
      put(undefined);
      toasts.fail(reasonOf(reply));
    }
    await load.reload();
  }

  const [collect] = useWrite(async (wanted: CartRowRecord[]) => {
    const reply = await goodsCollectService.add({ goods_ids: wanted.map(line => line.goods_id) });
    if (succeeded(reply)) toasts.success('已收藏');
    else toasts.fail(reasonOf(reply));
  });

  const [settle, settling] = useWrite(async () => {
    await sendInTurn(async () => undefined);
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
    collect: (wanted: CartRowRecord[]) => void collect(wanted),
    settle: () => void settle(),
    settling,
  };
}

export type Cart = ReturnType<typeof useCart>;
