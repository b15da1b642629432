export interface BarConfig {
  /** "light-content" has light icons for a dark bar. */
  barStyle: 'light-content' | 'dark-content';
  backgroundColor: string;
  translucent?: boolean;
  /** What a browser calls the page: the screen's name. */
  title?: string;
}

export interface SystemBars {
  /** Sets the status bar at once. Answers what the system answers, or true. */
  apply(config: BarConfig): unknown;
}
