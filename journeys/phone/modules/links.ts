import { page } from '../page.ts';
import { onPage } from '../studio.ts';

/** Opens in the browser what the phone would hand to another app. */
export const links = {
  getInitialURL: async () => null,
  canOpenURL: async () => true,
  openURL: async (url: string) => void page.open(onPage(url)),
};
