/** List helpers that compare strictly, records by identity. `del` and `merge` change their argument. */
export const Arr = {
  inArray<Item>(value: unknown, list: readonly Item[]): boolean {
    return list.some(item => item === value);
  },

  del<Item>(value: unknown, list: Item[]): Item[] {
    const kept = list.filter(item => item !== value);
    list.splice(0, list.length, ...kept);
    return list;
  },

  unique: <Item>(list: readonly Item[]): Item[] => [...new Set(list)],

  toggle<Item>(value: Item, list: readonly Item[]): Item[] {
    const rest = list.filter(item => item !== value);
    return rest.length < list.length ? rest : [...list, value];
  },

  toggleByField<Item extends object>(item: Item, field: keyof Item, list: readonly Item[]): Item[] {
    const rest = list.filter(one => one[field] !== item[field]);
    return rest.length < list.length ? rest : [...list, item];
  },

  merge<Item>(target: Item[], source: readonly Item[]): Item[] {
    for (const item of [...source]) target.push(item);
    return target;
  },

  /** The elements of every list; what is missing or no list counts as empty. */
  mergeAll: <Item>(lists: readonly (readonly Item[] | null | undefined)[]): Item[] =>
    lists.flatMap(list => (Array.isArray(list) ? list : [])),

  objectToArray: <Value>(record: Record<string, Value>): Value[] => Object.values(record),
};
