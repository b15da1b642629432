/** Whether the member may choose a language. While it is off, every text stays Chinese. */
export const LANGUAGE_SWITCH_ENABLED: boolean = false;
