import type { AssetsInfo } from '@/services/user';
import { useAsk, useStore } from '@/store/hooks';
import { type Load, useLoad } from './useLoad';

/** The member's money and coins, read anew as the screen opens and kept up to date by every payment. */
export function useAssetsLoad(): Load<AssetsInfo> {
  const ask = useAsk();
  const { login, assetsInfo, hasMemberCard } = useStore(state => state.user);
  const load = useLoad(() => ask({ type: 'user/assetsInfo' }), { wait: !login, quiet: true, onReturn: true });
  return { ...load, value: hasMemberCard === undefined ? undefined : assetsInfo };
}

/** The same where a screen can do without them; undefined until they are known. */
export const useAssets = () => useAssetsLoad().value;
