import { Platform, Share } from 'react-native';
import type { ShareFile, ShareLink } from './sharing.types';

export const shareFile: ShareFile = async (file, mimeType) => {
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(file.startsWith('/') ? `file://${file}` : file, { mimeType });
};

export const shareLink: ShareLink = async ({ title, url }) => {
  // An iPhone hands on both the text and the address, Android the text alone.
  const content =
    Platform.OS === 'ios' ? { message: title, url } : { title, message: `${title}\n${url}`.trim() };
  const { action } = await Share.share(content);
  return action === Share.sharedAction;
};
