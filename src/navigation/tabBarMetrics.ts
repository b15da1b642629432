export const ROW_HEIGHT = 58;
export const SIDE_MARGIN = 12;

/** What the bar keeps free below its row, for the system's home gesture. */
export const marginBelow = (platform: string, bottomInset: number) =>
  platform === 'ios' ? Math.max(0, bottomInset - 4) : bottomInset;

export const itemWidth = (windowWidth: number, tabs: number) => (windowWidth - 2 * SIDE_MARGIN) / tabs;

export const highlightLeft = (focused: number, width: number) => SIDE_MARGIN + focused * width;
