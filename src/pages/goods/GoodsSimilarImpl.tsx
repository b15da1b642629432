/*
 * Shows one goods as a header and the goods similar to it below, in two columns. Header and list
 * are requested separately by the same id, so the list can appear while the header still shows its
 * fallback.
 */
import { FlatListCom } from '@/components/list/FlatListCom';
import { useAppNavigation, useParams } from '@/components/navigation';
import { Press } from '@/components/Press';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import noGoods from '@/images/fetchStatus/search_empty.png';
import { goodsService } from '@/services/goods';
import { goodsTile } from './shared/goodsTile';
import { SummaryHead } from './shared/SummaryHead';

export const screenProps = { options: standardOptions('相似产品') };

/** What is like a goods. */
export default function GoodsSimilarImpl() {
  const navigation = useAppNavigation();
  // A missing id becomes 0, which keeps it a number for both requests.
  const { id = 0 } = useParams<'goods/similar'>();
  const { value } = useLoad(signal => goodsService.info({ id }, { signal }), { subject: id, quiet: true });
  // The header can be pressed before its goods is loaded, as it needs only the id. The title uses
  // `||`, so an empty one also falls back to 商品详情, while the price waits for the value. `push`
  // puts a further detail page on the stack even if one is there already.
  return (
    <ScreenFrame title="相似产品" scroll={false}>
      <FlatListCom
        key={id}
        service={goodsService.similarGoods}
        fetchParams={{ goods_id: id }}
        numColumns={2}
        renderItem={goodsTile}
        emptyProps={{ source: noGoods, desc: '暂无' }}
        ListHeaderComponent={
          <Press onPress={() => navigation.push('goods/detail', { id })}>
            <SummaryHead img={value?.img} title={value?.title || '商品详情'}>
              {value && <GoodsPrice price={value.price} fontSize={18} />}
            </SummaryHead>
          </Press>
        }
      />
    </ScreenFrame>
  );
}
