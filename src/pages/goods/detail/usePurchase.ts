import { useAppNavigation } from '@/components/navigation';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useWrite } from '@/components/useWrite';
import { GOODS_TYPES } from '@/services/goodsRecords';
import { useAsk } from '@/store/hooks';
import { reasonOf, succeeded } from '@/utils/apiResponse';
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
    if (!succeeded(reply)) return toasts.fail(reasonOf(reply));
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
    const saved = await write('cart/save', chosen);
    if (!succeeded(saved)) return toasts.fail(reasonOf(saved));
    const line = await ask({ type: 'cart/info', payload: { goods_sku_id: sku.id } });
    if (!succeeded(line)) return toasts.fail(reasonOf(line));
    const { id } = line.result;
    if (!(id > 0)) return toasts.fail('购物车ID错误');
    toasts.clear();
    if (!navigation.isFocused()) return;
    onDone();
    navigation.navigate('cart/orderFill', { way: 'buy_now', cart_ids: [id] });
  }

  return useWrite(async (purchase: Purchase, chosen: ChosenSku) => {
    if (!ensureLogin()) return;
    const isOrdinary = chosen.sku.marketing_activity === GOODS_TYPES.ORDINARY;
    await (purchase === 'add' && isOrdinary ? add(chosen) : buy(chosen));
  });
}
