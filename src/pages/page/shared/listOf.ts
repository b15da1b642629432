/** The items that the studio has set, none where the record holds anything else. */
export const listOf = <Item>(data: Item[] | undefined): Item[] => (Array.isArray(data) ? data : []);
