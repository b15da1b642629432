import { lazy, type ReactNode, type Ref, Suspense, useImperativeHandle, useState } from 'react';

export interface ImageViewerHandle {
  show(pictures: { images: { url: string }[]; index?: number }): void;
}

export interface ViewerSettings {
  /** Draws a button that closes the viewer. */
  closeBtnVisible?: boolean;
  /** Draws which picture is on show, counted from 1. */
  renderIndicator?: (current: number, total: number) => ReactNode;
  /** Loads the pictures beside the one on show. */
  enablePreload?: boolean;
}

const PictureViewer = lazy(() => import('./PictureViewer'));

/** Pictures over the whole screen, opened with `show` of its `ref`. */
export function ImageViewerModal({ ref, ...settings }: ViewerSettings & { ref?: Ref<ImageViewerHandle> }) {
  const [pictures, setPictures] = useState<{ uris: string[]; index: number }>();
  useImperativeHandle(ref, () => ({
    show: ({ images, index = 0 }) =>
      setPictures({ uris: images.map(image => image.url), index: Math.max(0, index) }),
  }));
  if (!pictures) return null;
  return (
    <Suspense>
      <PictureViewer {...settings} {...pictures} onClose={() => setPictures(undefined)} />
    </Suspense>
  );
}
