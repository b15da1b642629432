/*
 * Shows goods that are exchanged for coins, each card opening the exchange it stands for. The
 * loader turns the service's rows into card goods that carry one SKU, and GoodsRows draws them
 * with a coin price worked out from that SKU.
 */
import type { CardGoods } from '@/components/goods/GoodsCard';
import { coinTag } from '@/components/goods/goodsItem';
import { useAppNavigation } from '@/components/navigation';
import { CoinPrice } from '@/pages/offers/shared/CoinPrice';
import { exchangePrice } from '@/pages/offers/shared/terms';
import { type PointsExchangeListRow, pointsExchangeService } from '@/services/pointsExchange';
import { listOf } from '@/utils/listOf';
import type { PageWidgetProps } from '../renderer/contract';
import { eachRow } from '../rows/eachRow';
import { GoodsRows } from '../rows/GoodsRows';
import { type RowOptions, useOwnRows } from '../rows/useOwnRows';

interface Options extends RowOptions {
  goods_sort?: number | string;
}

/** Known by the exchange: the same goods can be in several. */
const load = eachRow(pointsExchangeService.list, ({ points_exchange_id, title, img, extend, sku_list }) => ({
  id: points_exchange_id,
  title,
  img,
  price: 0,
  extend: { is_overseas: extend?.is_overseas },
  tags: [coinTag('塔币兑换')],
  sku: listOf(sku_list)[0],
}));

interface Exchange extends CardGoods {
  /**
   * The first of the exchange's sku_list, undefined when that is empty; the price below is
   * therefore asked for with optional access.
   */
  sku?: PointsExchangeListRow['sku_list'][0];
}

/**
 * A layout outside this list draws nothing, and so does a missing one, which counts as 0.
 */
const LAYOUTS = [1, 2, 4];

/** Goods that members get for their coins. */
export default function PointsExchangeGoods(props: PageWidgetProps<Options, Exchange[]>) {
  const { layout_style = 0, goods_sort, source_type } = props.payload.options ?? {};
  const navigation = useAppNavigation();
  // Runs before the layout is checked, since hooks may not be skipped. For chosen goods the sort
  // is left out of the query.
  const exchanges = useOwnRows(props, load, {
    most: 200,
    idsAs: 'goods_ids',
    query: source_type === 'choose' ? {} : { goods_sort },
  });
  return (
    LAYOUTS.includes(layout_style) && (
      <GoodsRows
        goods={exchanges}
        layout={layout_style}
        hidden={props.hidden}
        more={({ id, sku }) => ({
          cost: <CoinPrice {...exchangePrice(sku, sku?.points_exchange_goods)} fontSize={20} />,
          note: false,
          // This id is the points_exchange_id set by the loader, not the id of a goods.
          onPress: () => navigation.push('pointsExchange/detail', { id }),
        })}
      />
    )
  );
}
