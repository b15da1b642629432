/** The items that the studio has sent, none where the record holds anything else. */
export const listOf = <Item>(items: Item[] | null | undefined): Item[] => (Array.isArray(items) ? items : []);
