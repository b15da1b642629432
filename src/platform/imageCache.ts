import { AppState } from 'react-native';
import type { ImageCache } from './imageCache.types';

export const imageCache: ImageCache = {
  async clearMemory() {
    const { Image } = await import('expo-image');
    return Image.clearMemoryCache();
  },
  onMemoryWarning(listener) {
    const subscription = AppState.addEventListener('memoryWarning', listener);
    return () => subscription.remove();
  },
};
