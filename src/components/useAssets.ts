import { useEffect } from 'react';
import type { AssetsInfo } from '@/services/user';
import { useDispatch, useStore } from '@/store/hooks';

/** The member's money and coins, read anew as the screen opens; undefined until they are known. */
export function useAssets(): AssetsInfo | undefined {
  const dispatch = useDispatch();
  const { login, assetsInfo, hasMemberCard } = useStore(state => state.user);
  useEffect(() => {
    if (login) void dispatch({ type: 'user/assetsInfo' });
  }, [dispatch, login]);
  return hasMemberCard === undefined ? undefined : assetsInfo;
}
