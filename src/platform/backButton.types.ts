/**
 * Calls `back` instead of leaving the screen when the member presses the back button. Where several wait for it, the
 * latest alone is called. Returns the end of that.
 */
export type OnBackButton = (back: () => void) => () => void;
