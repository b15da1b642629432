import { album } from './album';
import { clipboard } from './clipboard';
import type { ShareFile, ShareLink } from './sharing.types';

/** A browser without a share sheet puts the file among the downloads. */
export const shareFile: ShareFile = async (file, mimeType) => {
  const blob = await (await fetch(file)).blob();
  const files = [new File([blob], `orvelle.${mimeType.split('/').pop()}`, { type: mimeType })];
  if (navigator.canShare?.({ files })) await offered({ files });
  else await album.save(file);
};

/** A browser without a share sheet copies the link. */
export const shareLink: ShareLink = async ({ title, url }) => {
  if ('share' in navigator) return offered({ title, url });
  await clipboard.set(`${title}\n${url}`.trim());
  return true;
};

async function offered(content: ShareData): Promise<boolean> {
  try {
    await navigator.share(content);
    return true;
  } catch (error) {
    if (error instanceof DOMException && error.name === 'AbortError') return false;
    throw error;
  }
}
