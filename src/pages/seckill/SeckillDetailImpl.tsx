/*
 * Loads one flash sale and shows it as a goods page with the sale's own prices, stock and limit.
 * The outer component reads the route and loads; Sale draws the loaded record and, on confirming,
 * passes the chosen sku and quantity to the checkout screen. The state of the sale decides both
 * the button's label and whether it can be pressed.
 */
import { useAppNavigation, useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useLoad } from '@/components/useLoad';
import { GoodsLoaded } from '@/pages/goods/shared/GoodsLoaded';
import { SaleHead } from '@/pages/goods/shared/SaleHead';
import { saleLimit } from '@/pages/goods/shared/saleLimit';
import { SALE_LABELS, useSaleState } from '@/pages/goods/shared/saleState';
import { OfferDetail } from '@/pages/offers/shared/OfferDetail';
import { offeredSkus, termsOf } from '@/pages/offers/shared/terms';
import { type SeckillRecord, seckillService } from '@/services/seckill';

export const screenProps = { options: standardOptions() };

export default function SeckillDetailImpl() {
  // A route without an hour sends null to the service. The hour is part of the subject as well,
  // since the same sale at another hour is another request: id 12 gives "12 null" without one and
  // "12 10" at ten.
  const { id, hour = null } = useParams<'seckill/detail'>();
  const load = useLoad(signal => seckillService.info({ seckill_id: id, hour }, { signal }), {
    subject: `${id} ${hour}`,
    onReturn: true,
  });
  return (
    <GoodsLoaded load={load} text="加载中">
      {sale => <Sale key={sale.seckill.id} record={sale} onReturn={load.reload} />}
    </GoodsLoaded>
  );
}

interface Props {
  record: SeckillRecord;
  onReturn: () => Promise<unknown>;
}

/**
 * Keyed by the sale's id above, so another sale mounts it afresh and carries over no state, while
 * a reload of the same sale keeps it.
 */
function Sale({ record, onReturn }: Props) {
  const navigation = useAppNavigation();
  const ensureLogin = useEnsureLogin();
  const { seckill, seckill_goods } = record;
  // When no state can be told the sale counts as ended, which disables buying.
  const state = useSaleState(seckill) ?? 'ended';
  return (
    <OfferDetail
      titled
      goods={record}
      skus={offeredSkus(record.skus, sku => {
        // Skus without terms in this sale get stock 0 along with the price 0.00.
        const terms = termsOf(seckill_goods, sku);
        return { price: terms?.seckill_price ?? '0.00', stock: terms?.seckill_stock ?? 0 };
      })}
      head={
        <SaleHead
          goods={record}
          sales={record.sale_num ?? 0}
          path={`/pages/seckill/detail/index?id=${seckill.id}`}
        />
      }
      label={SALE_LABELS[state]}
      disabled={state !== 'running'}
      {...saleLimit(seckill.each_limit)}
      onConfirm={({ sku, quantity }) => {
        // Without a login nothing more happens here; the member has to confirm again afterwards.
        // The names of the parameters below must match what the order screen reads.
        if (!ensureLogin()) return;
        navigation.navigate('seckill/orderFill', {
          goods_sku_id: sku.id,
          goods_id: sku.goods_id,
          seckill_id: seckill.id,
          goods_number: quantity,
        });
      }}
      onReturn={onReturn}
    />
  );
}
