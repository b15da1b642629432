/** Phones tell lists of every move of their rows. */
export const RowCell = undefined;
