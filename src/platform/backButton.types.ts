/**
 * Calls `back` instead of leaving the screen when the member presses the back button. Where several wait for it, the
 * latest is called first, and those before it only as long as `back` answers `false`. Returns the end of that.
 */
export type OnBackButton = (back: () => boolean) => () => void;
