/** Calls `back` instead of leaving the screen when the member presses the back button. Returns the end of that. */
export type OnBackButton = (back: () => void) => () => void;
