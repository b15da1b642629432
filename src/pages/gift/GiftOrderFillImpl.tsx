/*
 * Feeds a gift into the shared checkout, which does the ordering. The gift's SKU is loaded by
 * grant id, mapped to the goods shape that OfferCheckout shows, and priced and ordered through the
 * gift service. After an order is placed, the callback from the gift list is run so that the list
 * can catch up.
 */
import { nightHeader } from '@/components/header/NavHeader';
import { useParams } from '@/components/navigation';
import { yuan } from '@/components/price/amount';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { Goods } from '@/models/shared/goodsRules';
import { OfferCheckout } from '@/pages/offers/shared/OfferCheckout';
import { giftService } from '@/services/gift';

export const screenProps = { options: standardOptions() };

/** Claims goods that the studio has given to the member. */
export default function GiftOrderFillImpl() {
  // updateListRow may be absent, so it is called with `?.` below; the claim itself doesn't depend
  // on it.
  const { gift_grant_id, updateListRow } = useParams<'user/gift/orderFill'>();
  const gift = useLoad(signal => giftService.skuInfo({ gift_grant_id }, { signal }), {
    subject: gift_grant_id,
    onReturn: true,
  });
  // A grant is claimed one piece at a time, so num is fixed at 1, and invoiced answers false for
  // this checkout. A stock of "3" becomes the number 3.
  return (
    <OfferCheckout
      header={nightHeader('领取赠品')}
      offer={gift}
      goods={({ img, title, price, spec, stock }) => ({
        img,
        title,
        price,
        spec: Goods.getSkuSpecSimpleString({ spec }),
        stock: Number(stock),
      })}
      num={1}
      soldOut="库存已不足"
      choices={{ gift_grant_id }}
      calculate={giftService.calculate}
      create={giftService.create}
      onPlaced={() => updateListRow?.(gift_grant_id)}
      invoiced={() => false}
      costs={({ goods_amount, gift_amount, pay_freight_fee }) => [
        { title: '商品总额', value: yuan(goods_amount) },
        { title: '赠品总额', value: yuan(gift_amount) },
        { title: '运费', value: `+ ${yuan(pay_freight_fee)}` },
      ]}
    />
  );
}
