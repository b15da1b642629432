/*
 * Fills the common checkout with what is special to an exchange for coins. The route brings the
 * chosen offer, SKU and number, the offer is loaded by its id, and the terms of that SKU supply
 * the stock and the coin price. `OfferCheckout` gets the service's calls for calculating and
 * creating the order.
 */
import { useParams } from '@/components/navigation';
import { yuan } from '@/components/price/amount';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { CoinPrice } from '@/pages/offers/shared/CoinPrice';
import { OfferCheckout } from '@/pages/offers/shared/OfferCheckout';
import { orderedGoods } from '@/pages/offers/shared/orderedGoods';
import { termsOf } from '@/pages/offers/shared/terms';
import { pointsExchangeService } from '@/services/pointsExchange';

export const screenProps = { options: standardOptions('填写兑换订单信息') };

/** Takes goods for coins. */
export default function CartOrderFillImpl() {
  const choices = useParams<'pointsExchange/orderFill'>();
  const { points_exchange_id, goods_sku_id, goods_number } = choices;
  // Read again on return to the screen, as the stock and terms may have changed meanwhile.
  const offer = useLoad(signal => pointsExchangeService.info({ points_exchange_id }, { signal }), {
    subject: points_exchange_id,
    onReturn: true,
  });
  // Undefined while the offer loads or when it has no entry for this SKU; stock and coins then
  // read as 0.
  const terms = termsOf(offer.value?.points_exchange_goods ?? [], { id: goods_sku_id });
  // The stock comes from the exchange terms, not from the SKU. `invoiced` looks at the cash for
  // the goods alone: coins plus freight, with an `exchange_pay_amount` of 0, gives false.
  return (
    <OfferCheckout
      title="填写兑换订单信息"
      offer={offer}
      goods={record =>
        orderedGoods(record, goods_sku_id, sku => ({
          price: sku.price,
          linePrice: sku.line_price,
          stock: Number(terms?.points_exchange_stock ?? 0),
        }))
      }
      num={goods_number}
      choices={choices}
      calculate={pointsExchangeService.calculate}
      create={pointsExchangeService.create}
      invoiced={amounts => Number(amounts?.exchange_pay_amount) > 0}
      costs={({ exchange_use_points, exchange_pay_amount, pay_freight_fee }) => [
        { title: '商品所需塔币', value: String(terms?.worth_points ?? 0) },
        { title: '塔币', value: String(exchange_use_points ?? 0) },
        { title: '兑换金额', value: `+ ${yuan(exchange_pay_amount)}` },
        { title: '运费', value: `+ ${yuan(pay_freight_fee)}` },
      ]}
      total={({ exchange_use_points = 0, pay_amount }) => (
        <CoinPrice coins={exchange_use_points} cash={Number(pay_amount ?? 0)} />
      )}
    />
  );
}
