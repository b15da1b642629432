import { page } from './page.ts';

const { fileMetadata } = await (await page.fetch('/metadata.json')).json();

/** Whether the app is the one that iPhones run. */
export const isIPhone = 'ios' in fileMetadata;

/** How much larger than usual the member has chosen the system's type. */
export const fontScale = Number(page.localStorage.getItem('playedType') ?? 1);

/** What the system's bars take of the screen. */
export const insets = isIPhone
  ? { top: 47, right: 0, bottom: 34, left: 0 }
  : { top: 24, right: 0, bottom: 24, left: 0 };
