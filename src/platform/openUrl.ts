import { Linking } from 'react-native';

/** Opens an address with the system: the browser, the store, a map. Rejects where nothing can open it. */
export const openUrl = async (url: string): Promise<void> => {
  await Linking.openURL(url);
};
