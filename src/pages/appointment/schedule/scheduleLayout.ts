/** The sizes by which the schedule pages are laid out and scrolled, in points. */
export const MODE_TAB_PADDING = 4;
/** In milliseconds. */
export const MODE_TAB_ANIMATION_DURATION = 220;

export const AVAILABILITY_FILTER_PADDING = 3;
export const AVAILABILITY_FILTER_ITEM_WIDTH = 36;
export const AVAILABILITY_FILTER_WIDTH = 2 * (AVAILABILITY_FILTER_PADDING + AVAILABILITY_FILTER_ITEM_WIDTH);
/** Also that of the course and teacher buttons beside it. */
export const AVAILABILITY_FILTER_HEIGHT = 34;

export const DATE_CHIP_WIDTH = 66;
export const DATE_CHIP_GAP = 8;
export const DATE_CHIP_STEP = DATE_CHIP_WIDTH + DATE_CHIP_GAP;

export const WEEK_COLUMN_WIDTH = 118;
export const WEEK_COLUMN_GAP = 10;
export const WEEK_COLUMN_STEP = WEEK_COLUMN_WIDTH + WEEK_COLUMN_GAP;
export const WEEK_STICKY_HEADER_INDICES = [0];
