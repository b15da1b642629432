export const COINS_A_YUAN = 10;

/** Rounded to whole fen. */
export const round = (yuan: number) => Math.round(yuan * 100) / 100;

export const money = (yuan: number) => round(yuan).toFixed(2);

export const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

/** Something that is sold from a stock of its own: a SKU, or its share in a sale. */
export interface Shelf {
  stock: number;
  sold: number;
}
