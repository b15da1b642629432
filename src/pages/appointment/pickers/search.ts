import createFuzzySearch from '@nozbe/microfuzz';
import { useDeferredValue, useMemo } from 'react';

/** The items that match, the best first; all of them while nothing is typed. `textsOf` must not change. */
export function useSearch<Item>(items: Item[], text: string, textsOf: (item: Item) => string[]): Item[] {
  const wanted = useDeferredValue(text).trim();
  const search = useMemo(
    () => createFuzzySearch<Item>(items, { getText: textsOf, strategy: 'smart' }),
    [items, textsOf],
  );
  return useMemo(() => (wanted ? search(wanted).map(({ item }) => item) : items), [search, wanted, items]);
}
