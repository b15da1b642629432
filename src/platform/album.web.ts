import type { Album } from './album.types';

/** A browser has no album: the picture goes to the member's downloads. */
export const album: Album = {
  mayAdd: async () => true,
  async save(picture) {
    const link = document.createElement('a');
    link.href = picture;
    link.download = `orvelle-${Date.now()}`;
    link.click();
  },
};
