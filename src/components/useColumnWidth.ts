import { useWindowDimensions } from 'react-native';

/**
 * How wide one of so many columns is, between the sides and gaps of a list as wide as the window. It follows when the
 * phone is unfolded; half a column more lets a list show that it goes on.
 */
export const useColumnWidth = (columns: number, side = 0, gap = 0): number =>
  (useWindowDimensions().width - 2 * side - (Math.ceil(columns) - 1) * gap) / columns;
