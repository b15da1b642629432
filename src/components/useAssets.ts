import { useEffect } from 'react';
import type { AssetsInfo } from '@/services/user';
import { useDispatch, useStore } from '@/store/hooks';

/** The member's money and coins, read anew as the screen opens; undefined until they are known. */
export function useAssets(): AssetsInfo | undefined {
  const dispatch = useDispatch();
  const { assetsInfo, hasMemberCard } = useStore(state => state.user);
  useEffect(() => void dispatch({ type: 'user/assetsInfo' }), [dispatch]);
  return hasMemberCard === undefined ? undefined : assetsInfo;
}
