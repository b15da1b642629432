import type { ShareFile } from './sharing.types';

export const shareFile: ShareFile = async (file, mimeType) => {
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(file.startsWith('/') ? `file://${file}` : file, { mimeType });
};
