/** Between the two columns of search results. */
export const SEARCH_RESULTS_GRID_GAP = 15;
export const SEARCH_RESULTS_LIST_STYLE = { flex: 1 };
/** Lets the empty view stand in the middle of the list. */
export const SEARCH_RESULTS_CONTENT_STYLE = { flexGrow: 1 };

/** The width of a result, `sideMargin` being the room on both sides of the list together. */
export const getTwoColumnSearchItemWidth = (windowWidth: number, sideMargin = 30) =>
  Math.max(0, (windowWidth - sideMargin - SEARCH_RESULTS_GRID_GAP) / 2);

export const getTwoColumnSearchItemMarginRight = (index: number) =>
  index % 2 === 0 ? SEARCH_RESULTS_GRID_GAP : 0;
