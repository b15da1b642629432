import { useEffect, useState, useSyncExternalStore } from 'react';
import { type PhotoOnItsWay, PhotoUploads } from './PhotoUploads';

/**
 * What a form knows of its photos. Hand it to each `ImageUpload` or `PicturesRow` of the form, and ask it before the
 * form goes out:
 *
 *     const photos = usePhotoUploads();
 *     const [send] = useWrite(async () => {
 *       if (!photos.ready()) return;
 *       ...
 *     });
 */
export function usePhotoUploads(): PhotoUploads {
  const [uploads] = useState(() => new PhotoUploads());
  useEffect(() => () => uploads.dropAll(), [uploads]);
  return uploads;
}

/** The photos on their way, for drawing. */
export const usePhotosUnderWay = (uploads: PhotoUploads): readonly PhotoOnItsWay[] =>
  useSyncExternalStore(uploads.subscribe, uploads.underWay, uploads.underWay);
