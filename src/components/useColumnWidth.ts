import { useWindowDimensions } from 'react-native';

/** Phones add up widths in 32 bits. Of such parts they do so exactly: a hair more than there is would break the row. */
const FINEST = 1 / 64;

export const columnWidth = (window: number, columns: number, side = 0, gap = 0): number =>
  Math.floor((window - 2 * side - (Math.ceil(columns) - 1) * gap) / columns / FINEST) * FINEST;

/**
 * How wide one of so many columns is, between the sides and gaps of a list as wide as the window. It follows when the
 * phone is unfolded; half a column more lets a list show that it goes on.
 */
export const useColumnWidth = (columns: number, side?: number, gap?: number): number =>
  columnWidth(useWindowDimensions().width, columns, side, gap);
