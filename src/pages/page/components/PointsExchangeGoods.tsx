import type { CardGoods } from '@/components/goods/GoodsCard';
import { coinTag } from '@/components/goods/goodsItem';
import { useAppNavigation } from '@/components/navigation';
import { CoinPrice } from '@/pages/offers/shared/CoinPrice';
import { exchangePrice } from '@/pages/offers/shared/terms';
import { type PointsExchangeListRow, pointsExchangeService } from '@/services/pointsExchange';
import type { PagedList, PagingQuery } from '@/store/held';
import { type ApiResponse, failure, succeeded } from '@/utils/apiResponse';
import type { PageWidgetProps } from '../shared/contract';
import { GoodsRows } from '../shared/GoodsRows';
import { listOf } from '../shared/listOf';
import { type RowOptions, useOwnRows } from '../shared/useOwnRows';

interface Options extends RowOptions {
  layout_style?: number;
  goods_display_num?: number;
  goods_sort?: number | string;
}

type Exchange = PointsExchangeListRow & { id: number };

const LAYOUTS = [1, 2, 4];

/** Goods that members get for their coins. */
export default function PointsExchangeGoods(props: PageWidgetProps<Options, Exchange[]>) {
  const { layout_style = 0, goods_display_num = 0, goods_sort, source_type } = props.payload.options ?? {};
  const navigation = useAppNavigation();
  const exchanges = useOwnRows(props, load, {
    display: goods_display_num,
    mostPicked: 200,
    idsAs: 'goods_ids',
    paged: true,
    query: source_type === 'choose' ? {} : { goods_sort },
  });
  return (
    LAYOUTS.includes(layout_style) && (
      <GoodsRows
        goods={exchanges?.map(onCard)}
        layout={layout_style}
        hidden={props.hidden}
        more={({ id, sku }) => ({
          cost: <CoinPrice {...exchangePrice(sku, sku?.points_exchange_goods)} fontSize={18} />,
          note: false,
          onPress: () => navigation.push('pointsExchange/detail', { id }),
        })}
      />
    )
  );
}

/** Their ids are those of the exchanges: the same goods can be in several. */
async function load(query?: PagingQuery): Promise<ApiResponse<PagedList<Exchange>>> {
  const reply = await pointsExchangeService.list(query);
  if (!succeeded(reply)) return failure(reply.code, reply.msg);
  const list = listOf(reply.result.list).map(row => ({ ...row, id: row.points_exchange_id }));
  return { ...reply, result: { ...reply.result, list } };
}

const onCard = ({
  id,
  title,
  img,
  extend,
  sku_list,
}: Exchange): CardGoods & { sku?: Exchange['sku_list'][0] } => ({
  id,
  title,
  img,
  price: 0,
  extend: { is_overseas: extend?.is_overseas },
  tags: [coinTag('塔币兑换')],
  sku: listOf(sku_list)[0],
});
