import { useState } from 'react';
import { PixelRatio } from 'react-native';
import { useReconnect } from '@/components/useReconnect';
import { cropHeight, type DisplayRequest, displayImageUri } from './displayImageUri';

/** A remote picture, or the number of one packed with the app. */
export type ImageSource = { uri?: string } | number | null | undefined;

/** The source for a picture's layout size, and the given one once that copy has failed. */
export function useDisplayImage<Source extends ImageSource>(source: Source, request: DisplayRequest) {
  const [failed, setFailed] = useState<readonly string[]>([]);
  const [attempt, setAttempt] = useState(0);
  const given = typeof source === 'object' && source ? source.uri : undefined;
  const display = given && displayImageUri(given, request, PixelRatio.get());
  const resized = display && display !== given && !failed.includes(display) ? display : undefined;
  const lost = !!given && failed.includes(given);
  useReconnect(lost, () => {
    setFailed([]);
    setAttempt(attempt + 1);
  });
  return {
    source: resized && typeof source === 'object' ? { ...source, uri: resized } : source,
    /** The copy shows only a part of the picture. */
    cropped: !!resized && cropHeight(request) !== undefined,
    /** The given address failed as well. */
    lost,
    /** The key of the picture: it loads the same address again only under another one. */
    attempt,
    onError: () => {
      const shown = resized ?? given;
      if (shown) setFailed(earlier => (earlier.includes(shown) ? earlier : [...earlier, shown]));
    },
  };
}
