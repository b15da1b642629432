/*
 * Shows the goods that the member has viewed as a two-column grid on a dark screen. The frame
 * stands outside MembersOnly, so title and background don't depend on the login; only the list
 * does. It passes no fetch parameters: the goods id or category that other lists need has no part
 * here.
 */
import { GOODS_GAP } from '@/components/goods/GoodsCard';
import { FlatListCom } from '@/components/list/FlatListCom';
import { MembersOnly } from '@/components/MembersOnly';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { colors } from '@/config/colors';
import noGoods from '@/images/fetchStatus/goods_empty.png';
import { footprintService } from '@/services/footprint';
import { goodsTile } from './shared/goodsTile';

export const screenProps = { options: standardOptions() };

/** The goods that the member has looked at. */
export default function UserFootprint() {
  return (
    <ScreenFrame title="我的足迹" dark backgroundColor={colors.night} scroll={false}>
      <MembersOnly>
        <FlatListCom
          service={footprintService.goodsList}
          numColumns={2}
          renderItem={goodsTile}
          emptyProps={{ source: noGoods, desc: '暂无足迹哦~' }}
          contentContainerStyle={{ paddingTop: GOODS_GAP }}
        />
      </MembersOnly>
    </ScreenFrame>
  );
}
