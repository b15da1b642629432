import type { AssetsInfo } from '@/services/user';
import { useDispatch, useStore } from '@/store/hooks';
import type { ApiResponse } from '@/utils/apiResponse';
import { type Load, useLoad } from './useLoad';

/** The member's money and coins, read anew as the screen opens and kept up to date by every payment. */
export function useAssetsLoad(): Load<AssetsInfo> {
  const dispatch = useDispatch();
  const { login, assetsInfo, hasMemberCard } = useStore(state => state.user);
  const load = useLoad(
    () =>
      new Promise<ApiResponse<AssetsInfo>>((callback, fail) => {
        dispatch({ type: 'user/assetsInfo', callback }).catch(fail);
      }),
    { wait: !login, quiet: true },
  );
  return { ...load, value: hasMemberCard === undefined ? undefined : assetsInfo };
}

/** The same where a screen can do without them; undefined until they are known. */
export const useAssets = () => useAssetsLoad().value;
