import { LoadFailed } from '@/components/LoadFailed';
import { useRouteParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { useLoad } from '@/components/useLoad';
import type { GoodsDetailBundle } from '@/models/goods';
import { useDispatch, useStore } from '@/store/hooks';
import { GoodsDetail } from './detail/GoodsDetail';
import { GoodsDetailPlaceholder } from './detail/GoodsDetailPlaceholder';
import { type GoodsView, goodsView } from './detail/goodsView';
import { GoodsHeader } from './shared/GoodsFrame';

export const screenProps = { options: standardOptions() };

export default function GoodsDetailImpl() {
  const { id } = useRouteParams<'goods/detail'>();
  const dispatch = useDispatch();
  const login = useStore(state => state.user.login);
  const load = useLoad<GoodsView>(
    async (_signal, _show, last) => {
      const bundle = await new Promise<GoodsDetailBundle>(
        callback => void dispatch({ type: 'goods/infoBiz', payload: { id }, callback }),
      );
      return goodsView(bundle, { login, last });
    },
    { subject: id },
  );
  if (load.value) return <GoodsDetail key={id} view={load.value} onReturn={load.reload} />;
  const failed = load.loading ? undefined : load.failed;
  return (
    <ScreenFrame header={<GoodsHeader solid={failed !== undefined} />} scroll={false}>
      {failed === undefined ? (
        <GoodsDetailPlaceholder />
      ) : (
        <LoadFailed reason={failed} onRetry={load.reload} />
      )}
    </ScreenFrame>
  );
}
