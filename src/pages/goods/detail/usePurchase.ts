/*
 * Turns a press on a buying button into store actions, toasts and navigation. The returned
 * function checks the login first, then sends the chosen SKU either into the cart or on to an
 * order page. `onDone` runs only where that worked, so a failed attempt leaves the caller's view
 * as it was.
 */
import { useAppNavigation } from '@/components/navigation';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useWrite } from '@/components/useWrite';
import { GOODS_TYPES } from '@/services/goodsRecords';
import { useAsk, useDispatch } from '@/store/hooks';
import { succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import type { ChosenSku } from '../shared/SkuPicker';

/** Where the goods goes: into the cart, or straight to the checkout. */
export type Purchase = 'add' | 'buy';

interface Options {
  /** The flash sale that the goods is in. */
  seckillId: number | undefined;
  /** It is in the cart, or the checkout opens. */
  onDone: () => void;
}

/** Buys a SKU, one press at a time. */
export function usePurchase({ seckillId, onDone }: Options) {
  const navigation = useAppNavigation();
  const ask = useAsk();
  const dispatch = useDispatch();
  const ensureLogin = useEnsureLogin();

  async function add({ sku, quantity }: ChosenSku) {
    toasts.busy('加载中');
    const reply = await ask({ type: 'cart/change', payload: { goods_sku_id: sku.id, quantity } });
    if (!succeeded(reply)) return toasts.notDone(reply);
    onDone();
    toasts.success('已加入');
  }

  async function buy({ sku, quantity }: ChosenSku) {
    if (sku.marketing_activity === GOODS_TYPES.SECKILL) {
      // The SKU's own id steps in only where `seckillId` is undefined; without a usable id there
      // is no order page to open.
      const seckill_id = seckillId ?? sku.market_extra?.seckill_id;
      if (!seckill_id) return toasts.fail('活动已结束');
      onDone();
      return navigation.navigate('seckill/orderFill', {
        goods_sku_id: sku.id,
        goods_id: sku.goods_id,
        seckill_id,
        goods_number: quantity,
      });
    }
    toasts.busy('加载中');
    const goods_sku_id = sku.id;
    // The checkout works on a cart line, so one is made first and its id is handed on in
    // `cart_ids`.
    const line = await ask({ type: 'cart/buyAtOnce', payload: { goods_sku_id, quantity } });
    const id = line.result?.id ?? 0;
    if (!succeeded(line)) toasts.notDone(line);
    else if (!(id > 0)) toasts.fail('购物车ID错误');
    else {
      toasts.clear();
      // The reply may come after the member has left this screen; then nothing opens.
      if (navigation.isFocused()) {
        onDone();
        return navigation.navigate('cart/orderFill', { way: 'buy_now', cart_ids: [id], goods_sku_id });
      }
    }
    // Reached when the request failed, the id was not above 0 or the screen lost focus. The
    // successful path returns earlier, as the checkout still needs the line.
    void dispatch({ type: 'cart/putBack', payload: { goods_sku_id } });
  }

  return useWrite(async (purchase: Purchase, chosen: ChosenSku) => {
    if (!ensureLogin()) return;
    // Only an ordinary SKU can go into the cart; for another kind even `add` takes the path of
    // `buy`.
    const isOrdinary = chosen.sku.marketing_activity === GOODS_TYPES.ORDINARY;
    await (purchase === 'add' && isOrdinary ? add(chosen) : buy(chosen));
  });
}
