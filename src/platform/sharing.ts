import { Share } from 'react-native';
import type { ShareFile, ShareLink } from './sharing.types';

export const shareFile: ShareFile = async (file, mimeType) => {
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(file.startsWith('/') ? `file://${file}` : file, { mimeType });
};

export const shareLink: ShareLink = async ({ title, url }) => {
  const { action } = await Share.share({ title, message: `${title}\n${url}`.trim(), url });
  return action === Share.sharedAction;
};
