import { album } from './album';
import type { ShareFile } from './sharing.types';

/** A browser without a share sheet puts the file among the downloads. */
export const shareFile: ShareFile = async (file, mimeType) => {
  const blob = await (await fetch(file)).blob();
  const files = [new File([blob], `orvelle.${mimeType.split('/').pop()}`, { type: mimeType })];
  if (!navigator.canShare?.({ files })) return album.save(file);
  try {
    await navigator.share({ files });
  } catch (error) {
    const closed = error instanceof DOMException && error.name === 'AbortError';
    if (!closed) throw error;
  }
};
