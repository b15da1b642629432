/*
 * Sets up the shared checkout for a flash sale. The route parameters name the sale, the sku and
 * the number; the sale is loaded by its id, and the checkout receives it with the functions that
 * price and create the order.
 */
import { useParams } from '@/components/navigation';
import { yuan } from '@/components/price/amount';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { OfferCheckout } from '@/pages/offers/shared/OfferCheckout';
import { orderedGoods } from '@/pages/offers/shared/orderedGoods';
import { termsOf } from '@/pages/offers/shared/terms';
import { seckillService } from '@/services/seckill';

export const screenProps = { options: standardOptions('秒杀立即抢购') };

/** Buys goods of a flash sale. */
export default function CartOrderFillImpl() {
  const choices = useParams<'seckill/orderFill'>();
  // Only these three are needed here, but the checkout gets the whole choices object.
  const { seckill_id, goods_sku_id, goods_number } = choices;
  const sale = useLoad(signal => seckillService.info({ seckill_id }, { signal }), {
    subject: seckill_id,
    onReturn: true,
  });
  return (
    <OfferCheckout
      title="秒杀立即抢购"
      offer={sale}
      goods={record =>
        orderedGoods(record, goods_sku_id, sku => {
          // A sku may have no terms in this sale; price and stock then fall back together to 0.00
          // and 0. The sku's ordinary price is passed beside the sale price as linePrice.
          const terms = termsOf(record.seckill_goods, sku);
          return {
            price: terms?.seckill_price ?? '0.00',
            linePrice: sku.price,
            stock: terms?.seckill_stock ?? 0,
          };
        })
      }
      num={goods_number}
      choices={choices}
      calculate={seckillService.calculate}
      create={seckillService.create}
      costs={({ goods_amount, goods_seckill_amount, pay_freight_fee }) => [
        { title: '商品总额', value: yuan(goods_amount) },
        { title: '秒杀总额', value: yuan(goods_seckill_amount) },
        { title: '运费', value: `+ ${yuan(pay_freight_fee)}` },
      ]}
    />
  );
}
