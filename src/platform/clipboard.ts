import { setStringAsync } from 'expo-clipboard';

export const clipboard = {
  /** Rejects where the text could not be copied. */
  async set(text: string): Promise<void> {
    if (!(await setStringAsync(text))) throw new Error('the clipboard refused the text');
  },
};
