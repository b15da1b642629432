/*
 * Asks for the cart total on mount and again when `login` changes, then reads the count from the
 * store; it gives 0 while logged out or without a usable number.
 */
import { useEffect } from 'react';
import { resultOf } from '@/store/held';
import { useDispatch, useStore } from '@/store/hooks';

/** How many units are in the member's cart. */
export function useCartNum(): number {
  const dispatch = useDispatch();
  const login = useStore(state => state.user.login);
  const count = useStore(state => resultOf(state.cart.totalNum)?.total_num);
  useEffect(() => {
    if (login) void dispatch({ type: 'cart/totalNum' });
  }, [dispatch, login]);
  return login ? Number(count) || 0 : 0;
}
