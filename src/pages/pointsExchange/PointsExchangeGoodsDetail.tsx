/*
 * Shows goods that can be taken for coins and leads on to the order form. The outer component
 * loads the offer, and the inner one combines its SKUs with the exchange terms for price, stock
 * and limits. Choosing a SKU sets off a count of what the member has already taken, which caps the
 * quantity. On confirming, login, membership and coins are checked in that order before the order
 * form opens.
 */
import { useState } from 'react';
import { useAppNavigation, useParams } from '@/components/navigation';
import { LinePrice } from '@/components/price/LinePrice';
import { standardOptions } from '@/components/screenOptions';
import { useAssets } from '@/components/useAssets';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useLoad } from '@/components/useLoad';
import { GoodsHead } from '@/pages/goods/shared/GoodsHead';
import { GoodsLoaded } from '@/pages/goods/shared/GoodsLoaded';
import { ShareGoods } from '@/pages/goods/shared/ShareGoods';
import type { ChosenSku } from '@/pages/goods/shared/SkuPicker';
import { CoinPrice } from '@/pages/offers/shared/CoinPrice';
import { OfferDetail } from '@/pages/offers/shared/OfferDetail';
import { exchangePrice, isEntitled, offeredSkus, termsOf, unitsLeft } from '@/pages/offers/shared/terms';
import { MarketingPopup } from '@/pages/page/shared/MarketingPopup';
import { MODAL_SIGN } from '@/services/modal';
import { type PointsExchangeRecord, pointsExchangeService } from '@/services/pointsExchange';
import { useStore } from '@/store/hooks';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { ExchangeNotes } from './detail/ExchangeNotes';

export const screenProps = { options: standardOptions() };

export default function PointsExchangeGoodsDetail() {
  const { id } = useParams<'pointsExchange/detail'>();
  // The offer's id is the subject, so another id in the route means another offer to load.
  const load = useLoad(signal => pointsExchangeService.info({ points_exchange_id: id }, { signal }), {
    subject: id,
    onReturn: true,
  });
  // The key makes a new `Exchange` for another offer, so the chosen SKU and earlier refusals don't
  // carry over.
  return (
    <GoodsLoaded load={load} text="加载中">
      {record => <Exchange key={id} record={record} onReturn={load.reload} />}
    </GoodsLoaded>
  );
}

interface Props {
  record: PointsExchangeRecord;
  /**
   * Reads the offer anew.
   */
  onReturn: () => Promise<unknown>;
}

function Exchange({ record, onReturn }: Props) {
  const { points_exchange: offer, points_exchange_goods: entries, sku_list } = record;
  const navigation = useAppNavigation();
  const ensureLogin = useEnsureLogin();
  const login = useStore(state => state.user.login);
  // May still be unknown; the checks before an exchange allow for that.
  const assets = useAssets();
  // `times` counts the refusals and is the popup's key: a second refusal with the same sign still
  // mounts a new popup. At 0 none is drawn.
  const [refused, setRefused] = useState({ times: 0, sign: 0 });

  // The one in the picker, once that has been opened.
  const [skuId, setSkuId] = useState(0);
  // The limit belongs to the SKU's own terms; without a chosen SKU or terms it is 0, which counts
  // as no limit.
  const limit = termsOf(entries, { id: skuId })?.each_limit ?? 0;
  // The count matters only for a member who is logged in and a SKU that has a limit; otherwise the
  // load below waits.
  const isCounted = login && limit > 0;
  const taken = useLoad(
    async signal => {
      const asked = { points_exchange_id: offer.id, goods_sku_id: skuId };
      const reply = await pointsExchangeService.buyNum(asked, { signal });
      // An aborted request has been given up, so its failure isn't worth a message. Other failures
      // are told here and also keep the confirm button disabled.
      if (!succeeded(reply) && !signal.aborted) toasts.fail(reasonOf(reply));
      return reply;
    },
    { subject: skuId, wait: !isCounted, quiet: true },
  );
  const left = unitsLeft(limit, taken.value?.buy_num);

  // Gives the reason at once as a toast and brings up the popup for that sign.
  function refuse(sign: number, reason: string) {
    toasts.info(reason);
    setRefused({ times: refused.times + 1, sign });
  }

  function exchange({ sku, quantity }: ChosenSku) {
    const terms = termsOf(entries, sku);
    // Without terms the SKU isn't part of the offer, and there is nothing to exchange it for.
    if (!ensureLogin() || !terms) return;
    // While the assets are unknown, neither this check nor the next one runs, and the member goes
    // on to the order form.
    if (assets && !isEntitled(terms, assets.member_card)) {
      return refuse(MODAL_SIGN.CARD_NEEDED, '该商品仅限指定会员兑换');
    }
    // A price of 500 coins against 499 held is refused; exactly 500 passes.
    if (assets && exchangePrice(sku, terms).coins > assets.points) {
      return refuse(MODAL_SIGN.TOO_FEW_POINTS, '塔币不足');
    }
    navigation.navigate('pointsExchange/orderFill', {
      goods_sku_id: sku.id,
      goods_id: sku.goods_id,
      points_exchange_id: offer.id,
      goods_number: quantity,
    });
  }

  // Only the number 0 closes the offer; a missing value leaves it open.
  const isOver = offer.is_show === 0;
  // Adds up the exchange stock of all entries; a missing or unreadable one adds 0, so '3',
  // undefined and '5' make 8.
  const stock = entries.reduce((sum, one) => sum + (Number(one.points_exchange_stock) || 0), 0);
  // The quantity is capped by the smaller of stock and what the member may still take: 10 in stock
  // with 2 left gives 2. Where a limit counts, confirming stays disabled until the count has
  // arrived, since `left` can't be relied on before.
  return (
    <>
      <OfferDetail
        goods={record}
        skus={offeredSkus(record.skus, sku => ({
          price: sku.price,
          stock: Number(termsOf(entries, sku)?.points_exchange_stock ?? 0),
        }))}
        head={
          <GoodsHead
            goods={record}
            tags={['塔币兑换']}
            price={
              <>
                <CoinPrice {...exchangePrice(sku_list[0], entries[0])} />
                <LinePrice price={sku_list[0]?.price} fontSize={16} />
              </>
            }
            action={
              <ShareGoods
                path={`/pages/pointsExchange/detail/index?id=${offer.id}`}
                title={offer.share_title || record.title}
                img={offer.share_img || record.img}
              />
            }
            foot={[`库存 ${stock}`]}
          />
        }
        label={isOver ? '已经失效' : '立即兑换'}
        disabled={isOver}
        price={sku => <CoinPrice {...exchangePrice(sku, termsOf(entries, sku))} />}
        notes={sku => <ExchangeNotes terms={termsOf(entries, sku)} />}
        most={sku => Math.min(sku.format.stock, left)}
        quiet
        confirm={{
          label: left > 0 ? '确定' : `您已经兑换${limit}件了`,
          disabled: left <= 0 || (isCounted && (taken.loading || taken.failed !== undefined)),
        }}
        onSkuChange={sku => {
          // Another SKU becomes the subject of the count above, and no SKU resets it to 0. When
          // the same SKU is reported again the subject doesn't change, so the count is asked for
          // explicitly.
          if (sku?.id !== skuId) setSkuId(sku?.id ?? 0);
          else if (isCounted) void taken.reload();
        }}
        onConfirm={exchange}
        onReturn={onReturn}
      />
      {refused.times > 0 && <MarketingPopup key={refused.times} sign={refused.sign} />}
    </>
  );
}
