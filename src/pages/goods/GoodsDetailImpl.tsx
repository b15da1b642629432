/*
 * Loads a goods in up to two steps and hands the resulting view to GoodsDetail. The store action
 * reports the goods early through onGoods and later resolves with the full bundle; goodsView turns
 * either into what is shown.
 */
import { useParams } from '@/components/navigation';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import type { GoodsDetailBundle } from '@/models/goods';
import { useAsk, useStore } from '@/store/hooks';
import { GoodsDetail } from './detail/GoodsDetail';
import { type GoodsView, goodsView } from './detail/goodsView';
import { GoodsLoaded } from './shared/GoodsLoaded';

export const screenProps = { options: standardOptions() };

export default function GoodsDetailImpl() {
  const { id } = useParams<'goods/detail'>();
  const ask = useAsk();
  const login = useStore(state => state.user.login);
  const load = useLoad<GoodsView>(
    async (_signal, show, last) => {
      // Only a first load shows the early bundle: on a reload it would replace a fuller view with
      // a poorer one. With login false it carries no saving yet.
      const onGoods = (bundle: GoodsDetailBundle) => {
        const { result } = goodsView(bundle, { login: false });
        if (result && !last) show(result);
      };
      const bundle = await ask({ type: 'goods/infoBiz', payload: { id, onGoods } });
      // `last` fills in evaluations or brand goods that couldn't be read this time.
      return goodsView(bundle, { login, last });
    },
    { subject: id },
  );
  // The key gives another goods a fresh GoodsDetail, so no chosen SKU or open picker carries over.
  return (
    <GoodsLoaded load={load}>
      {view => <GoodsDetail key={id} view={view} onReturn={load.reload} />}
    </GoodsLoaded>
  );
}
