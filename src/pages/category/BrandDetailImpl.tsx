/*
 * Shows one brand: a two-column list of its goods under a head with logo, title and texts. Head
 * and list are requested separately, both by the brand id from the route, so the head fills in
 * whenever its own answer arrives.
 */
import { FlatListCom } from '@/components/list/FlatListCom';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useLoad } from '@/components/useLoad';
import { written } from '@/i18n/written';
import noGoods from '@/images/fetchStatus/search_empty.png';
import { goodsTile } from '@/pages/goods/shared/goodsTile';
import { SummaryHead } from '@/pages/goods/shared/SummaryHead';
import { goodsService } from '@/services/goods';
import { PublicStyles } from '@/theme/styles';

export const screenProps = { options: standardOptions('品牌详情') };

/** A brand and its goods. */
export default function BrandDetailImpl() {
  // Without an id in the route, 0 is what both requests are sent.
  const { id = 0 } = useParams<'brand/detail'>();
  const { value } = useLoad(signal => goodsService.brandInfo({ id }, { signal }), {
    subject: id,
    quiet: true,
  });
  // Keying the list by `id` mounts a fresh one for another brand, so no goods or scroll position
  // carry over. Until the brand is known, the head shows the screen's own title.
  return (
    <ScreenFrame title="品牌详情" scroll={false}>
      <FlatListCom
        key={id}
        service={goodsService.list}
        fetchParams={{ brand_ids: [id] }}
        numColumns={2}
        renderItem={goodsTile}
        emptyProps={{ source: noGoods, desc: '暂无' }}
        ListHeaderComponent={
          <SummaryHead img={value?.logo} title={value?.title || '品牌详情'} text={value?.content}>
            {!!value?.desc && <Text style={PublicStyles.desc6}>{written(value.desc)}</Text>}
          </SummaryHead>
        }
      />
    </ScreenFrame>
  );
}
