import { useEffect, useState, useSyncExternalStore } from 'react';
import { type PhotoOnItsWay, PhotoUploads } from './PhotoUploads';

/**
 * What a form knows of its photos, for each `ImageUpload` or `PicturesRow` of it. `useFields` has it, and `useSend` waits
 * for them; a form that is sent in another way asks `photos.ready()` first.
 */
export function usePhotoUploads(): PhotoUploads {
  const [uploads] = useState(() => new PhotoUploads());
  useEffect(() => () => uploads.dropAll(), [uploads]);
  return uploads;
}

/** The photos on their way, for drawing. */
export const usePhotosUnderWay = (uploads: PhotoUploads): readonly PhotoOnItsWay[] =>
  useSyncExternalStore(uploads.subscribe, uploads.underWay, uploads.underWay);
