/*
 * Empties the caches of expo-image, which is loaded when first needed, and passes on the system's
 * memory warnings.
 */
import { AppState } from 'react-native';
import type { ImageCache } from './imageCache.types';

export const imageCache: ImageCache = {
  async clearMemory() {
    const { Image } = await import('expo-image');
    return Image.clearMemoryCache();
  },
  async clear() {
    const { Image } = await import('expo-image');
    const cleared = await Promise.all([Image.clearMemoryCache(), Image.clearDiskCache()]);
    // The library can answer false instead of rejecting, so that answer is turned into an error
    // here.
    if (cleared.includes(false)) throw new Error('the pictures could not be removed');
  },
  onMemoryWarning(listener) {
    const subscription = AppState.addEventListener('memoryWarning', listener);
    return () => subscription.remove();
  },
};
