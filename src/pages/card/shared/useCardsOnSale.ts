import { useEffect } from 'react';
import { resultOf } from '@/store/held';
import { useDispatch, useStore } from '@/store/hooks';

/** The membership cards on sale, read once for all screens; undefined until they are there. */
export function useCardsOnSale() {
  const dispatch = useDispatch();
  const cards = useStore(state => resultOf(state.card.list)?.list);
  const wanted = cards === undefined;
  useEffect(() => {
    if (wanted) void dispatch({ type: 'card/list' });
  }, [dispatch, wanted]);
  return cards;
}
