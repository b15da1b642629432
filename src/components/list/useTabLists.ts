import { useRef } from 'react';
import { useReturn } from '@/components/useReturn';
import type { PagedLoader } from './PagedLoader';

/** Keeps the lists behind a tab bar up to date: the one in view is read again when it, or its screen, comes back. */
export function useTabLists<Row>(keys: readonly string[]) {
  const lists = useRef(new Map<string, PagedLoader<Row>>());
  const shown = useRef(keys[0]);
  const refresh = async () => lists.current.get(shown.current ?? '')?.reread();
  useReturn(refresh);
  return {
    refresh,
    /** The `ref` of the list under that tab. */
    hold: (key: string) => (list: PagedLoader<Row> | null) => {
      if (list) lists.current.set(key, list);
    },
    onIndexChange(index: number) {
      shown.current = keys[index];
      void refresh();
    },
  };
}
