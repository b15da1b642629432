import { OSS } from './OSS';

export interface DisplayRequest {
  width?: unknown;
  height?: unknown;
  autoHeight?: boolean;
  resizeMode?: string;
}

const LONGEST_SIDE = 1600;

const isLength = (value: unknown): value is number =>
  typeof value === 'number' && Number.isFinite(value) && value > 0;

/** The height of the box that a copy is cropped to; undefined for a copy of the whole picture. */
export const cropHeight = ({ height, autoHeight = false, resizeMode }: DisplayRequest) =>
  !autoHeight && resizeMode === 'cover' && isLength(height) ? height : undefined;

/** The address of a copy as large as the layout needs, at most twice its size. */
export function displayImageUri(url: string, request: DisplayRequest, pixelRatio: number): string {
  const { width, resizeMode } = request;
  if (!isLength(width) || resizeMode === 'repeat' || /\.(gif|webp|svg)([?#]|$)/i.test(url)) return url;
  // The address of an auto-height picture must not change when its height settles.
  const crop = cropHeight(request);
  const ratio = Math.min(
    isLength(pixelRatio) ? pixelRatio : 1,
    2,
    LONGEST_SIDE / width,
    crop ? LONGEST_SIDE / crop : 2,
  );
  const pixels = (length: number) => Math.max(1, Math.floor(length * ratio));
  return OSS.image({ url, width: pixels(width), height: crop && pixels(crop) });
}
