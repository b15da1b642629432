/*
 * Lists the goods of one category, narrowed by keywords if there are some, in two columns. The
 * category is loaded beside the list only for its name in the title, so the goods don't wait for
 * it.
 */
import { GOODS_GAP } from '@/components/goods/GoodsCard';
import { FlatListCom } from '@/components/list/FlatListCom';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import { colors } from '@/config/colors';
import noGoods from '@/images/fetchStatus/goods_empty.png';
import { goodsCategoryService } from '@/services/catalogue';
import { goodsService } from '@/services/goods';
import { goodsTile } from './shared/goodsTile';

export const screenProps = { options: standardOptions() };

/** The goods of a category. */
export default function GoodsListImpl() {
  const { category_id, keywords } = useParams<'goods/list'>();
  // Turned into a number once, so that the category request, the list key and category_ids agree.
  const id = Number(category_id);
  const category = useLoad(signal => goodsCategoryService.info({ id }, { signal }), {
    subject: id,
    quiet: true,
  });
  // Until the name is known the title reads 商品. The key joins both inputs: going from "5 tea" to
  // "5 cup" remounts the list, so that it starts again with the new search.
  return (
    <ScreenFrame title={category.value?.name ?? '商品'} backgroundColor={colors.white} scroll={false}>
      <FlatListCom
        key={`${id} ${keywords}`}
        service={goodsService.search}
        fetchParams={{ category_ids: [id], keywords }}
        numColumns={2}
        renderItem={goodsTile}
        emptyProps={{ source: noGoods, desc: '暂无相关商品' }}
        style={{ backgroundColor: '#f8f8f8' }}
        contentContainerStyle={{ paddingTop: GOODS_GAP }}
      />
    </ScreenFrame>
  );
}
