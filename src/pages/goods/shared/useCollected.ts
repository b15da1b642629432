import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useLoad } from '@/components/useLoad';
import { useWrite } from '@/components/useWrite';
import { goodsCollectService, setCollected } from '@/services/goodsCollect';
import { useStore } from '@/store/hooks';
import { succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';

/** Whether the member keeps a goods among the favourites, and what changes it. */
export function useCollected(goodsId: number): [collected: boolean, toggle: () => void] {
  const login = useStore(state => state.user.login);
  const ensureLogin = useEnsureLogin();
  const load = useLoad(signal => goodsCollectService.state({ goods_id: goodsId }, { signal }), {
    subject: goodsId,
    wait: !login || goodsId <= 0,
    onReturn: true,
    quiet: true,
  });
  const collected = Boolean(load.value?.state);

  const [toggle] = useWrite(async () => {
    if (!ensureLogin()) return;
    const show = (state: boolean) => load.change(() => ({ state }));
    show(!collected);
    const reply = await setCollected([goodsId], !collected);
    if (!succeeded(reply)) toasts.notDone(reply);
    // A refused or lost change may stand all the same: the studio knows.
    if (!(await load.reload()) && !succeeded(reply)) show(collected);
  });
  return [collected, () => void toggle()];
}
