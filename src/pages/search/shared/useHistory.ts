import { useEffect } from 'react';
import { useDispatch, useMemberId, useStore } from '@/store/hooks';

/** The keywords that the member has searched on this phone, the latest first. */
export function useHistory() {
  const dispatch = useDispatch();
  const member = useMemberId();
  const entries = useStore(state => state.search.list.result?.list);
  const read = () => void dispatch({ type: 'search/list' });
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for a screen and its member
  useEffect(read, [member]);
  return {
    words: (entries ?? []).map(entry => entry.value).filter(value => value !== ''),
    add: (value: string) => void dispatch({ type: 'search/add', payload: { value }, callback: read }),
    clear: () => void dispatch({ type: 'search/clear', callback: read }),
  };
}
