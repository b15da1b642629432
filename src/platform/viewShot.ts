import type { ViewShot } from './viewShot.types';

export const viewShot: ViewShot = async view => {
  const { captureRef } = await import('react-native-view-shot');
  const file = await captureRef(view, { format: 'png', result: 'tmpfile' });
  return file.startsWith('/') ? `file://${file}` : file;
};
