import type { ImageCache } from './imageCache.types';

/** A browser looks after its pictures itself. */
export const imageCache: ImageCache = {
  clearMemory: async () => undefined,
  clear: async () => undefined,
  onMemoryWarning: () => () => undefined,
};
