import { lazy, type Ref, Suspense, useImperativeHandle, useState } from 'react';

export interface ImageViewerHandle {
  show(pictures: { images: { url: string }[]; index?: number }): void;
}

const PictureViewer = lazy(() => import('./PictureViewer'));

/** Pictures over the whole screen, opened with `show` of its `ref`. */
export function ImageViewerModal({ ref }: { ref?: Ref<ImageViewerHandle> }) {
  const [pictures, setPictures] = useState<{ uris: string[]; index: number }>();
  useImperativeHandle(ref, () => ({
    show: ({ images, index = 0 }) =>
      setPictures({ uris: images.map(image => image.url), index: Math.max(0, index) }),
  }));
  if (!pictures) return null;
  return (
    <Suspense>
      <PictureViewer {...pictures} onClose={() => setPictures(undefined)} />
    </Suspense>
  );
}
