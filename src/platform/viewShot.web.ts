/*
 * Draws the element onto a canvas and answers an object URL for the result, which is a PNG because
 * `toBlob` is given no other type.
 */
import type { ViewShot } from './viewShot.types';

export const viewShot: ViewShot = async ({ current }) => {
  if (!(current instanceof HTMLElement)) throw new Error('there is no view to keep');
  const { default: draw } = await import('html2canvas-pro');
  const canvas = await draw(current, { useCORS: true, backgroundColor: null, logging: false });
  const picture = await new Promise<Blob | null>(done => canvas.toBlob(done));
  // `toBlob` hands over null when the canvas can't be encoded, for instance when it has no width
  // or height.
  if (!picture) throw new Error('the view could not be kept');
  return URL.createObjectURL(picture);
};
