// These run on the thread that draws, so that a picture stays under the fingers.

export const MAX_SCALE = 4;

export interface Size {
  width: number;
  height: number;
}

/** The size at which a picture fills `view` without being cut. */
export function fitInto(view: Size, picture: Size): Size {
  'worklet';
  const ratio = Math.min(view.width / picture.width, view.height / picture.height);
  return { width: picture.width * ratio, height: picture.height * ratio };
}

/** Keeps a picture of `length` from being moved away from the edges of a view of `room`. */
export function keepInView(offset: number, length: number, room: number): number {
  'worklet';
  const most = Math.max(0, (length - room) / 2);
  return Math.min(most, Math.max(-most, offset));
}

/** Where the picture moves so that the point under the fingers stays there; both count from the middle. */
export function offsetAfterZoom(offset: number, point: number, ratio: number): number {
  'worklet';
  return point - (point - offset) * ratio;
}

/** The page on which a swipe ends. `moved` is in pages, `velocity` in pages a second. */
export function pageAfterSwipe(from: number, moved: number, velocity: number, count: number): number {
  'worklet';
  const wanted =
    Math.abs(velocity) > 0.6 ? Math.sign(velocity) : Math.abs(moved) > 0.3 ? Math.sign(moved) : 0;
  const step = wanted === Math.sign(moved) ? wanted : 0;
  return Math.min(count - 1, Math.max(0, Math.round(from) + step));
}
