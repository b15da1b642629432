import { useAppNavigation } from '@/components/navigation';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useWrite } from '@/components/useWrite';
import { readLine } from '@/models/cart';
import { GOODS_TYPES } from '@/services/goodsRecords';
import { useAsk } from '@/store/hooks';
import { mapResult, succeeded } from '@/utils/apiResponse';
import { changeOnce } from '@/utils/once';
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
  const ensureLogin = useEnsureLogin();

  const write = (type: 'cart/change' | 'cart/save', { sku, quantity }: ChosenSku) => {
    toasts.busy('加载中');
    return ask({ type, payload: { goods_sku_id: sku.id, quantity } });
  };

  async function add(chosen: ChosenSku) {
    const reply = await write('cart/change', chosen);
    if (!succeeded(reply)) return toasts.notDone(reply);
    onDone();
    toasts.success('已加入');
  }

  async function buy(chosen: ChosenSku) {
    const { sku, quantity } = chosen;
    if (sku.marketing_activity === GOODS_TYPES.SECKILL) {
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
    const before = await readLine(sku.id);
    if (!succeeded(before)) return toasts.notDone(before);
    const held = before.result?.goods_num ?? 0;
    const saved = await changeOnce()(
      () => write('cart/save', chosen),
      async () => mapResult(await readLine(sku.id), line => line?.goods_num === quantity),
    );
    if (!succeeded(saved)) return toasts.notDone(saved);
    const line = before.result ? before : await readLine(sku.id);
    if (!succeeded(line)) return toasts.notDone(line);
    const id = line.result?.id ?? 0;
    if (!(id > 0)) return toasts.fail('购物车ID错误');
    toasts.clear();
    if (!navigation.isFocused()) return;
    onDone();
    navigation.navigate('cart/orderFill', { way: 'buy_now', cart_ids: [id], held });
  }

  return useWrite(async (purchase: Purchase, chosen: ChosenSku) => {
    if (!ensureLogin()) return;
    const isOrdinary = chosen.sku.marketing_activity === GOODS_TYPES.ORDINARY;
    await (purchase === 'add' && isOrdinary ? add(chosen) : buy(chosen));
  });
}
