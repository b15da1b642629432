import { resizableImageHosts } from '@/config/config';

interface Wanted {
  url: string;
  /** Layout units; a height crops the picture to the box. */
  width: number;
  height?: number;
}

const UNTOUCHABLE = new Set([
  'x-oss-process',
  'ossaccesskeyid',
  'signature',
  'expires',
  'security-token',
  'x-oss-access-key-id',
  'x-oss-credential',
  'x-oss-signature',
  'x-oss-signature-version',
  'x-oss-security-token',
  'x-oss-expires',
]);

const isSize = (pixels: number) => Number.isSafeInteger(pixels) && pixels > 0;

/** A signature covers the whole query, and a processed address has what it wants. */
function isFixed(query: string): boolean {
  try {
    return query
      .split('&')
      .some(piece => UNTOUCHABLE.has(decodeURIComponent(piece.split('=')[0] ?? '').toLowerCase()));
  } catch {
    return true;
  }
}

function joiner(address: string): string {
  if (!address.includes('?')) return '?';
  return /[?&]$/.test(address) ? '' : '&';
}

function resizeImage({ url, width, height }: Wanted, scale: number, format: string): string {
  const w = Math.floor(width * scale);
  const h = height === undefined ? undefined : Math.floor(height * scale);
  const host = /^https?:\/\/([^/?#]*)/i.exec(url)?.[1]?.toLowerCase();
  if (!host || !resizableImageHosts.has(host) || !isSize(w) || (h !== undefined && !isSize(h))) return url;

  const [address = '', ...fragment] = url.split('#');
  const query = address.includes('?') ? address.slice(address.indexOf('?') + 1) : '';
  if (isFixed(query)) return url;

  const size = h === undefined ? `w_${w}` : `m_fill,w_${w},h_${h}`;
  const keepsFormat = format === 'webp' && /\.gif([?#]|$)/i.test(url);
  const process = `x-oss-process=image/resize,${size}${keepsFormat ? '' : `/format,${format}`}`;
  return [`${address}${joiner(address)}${process}`, ...fragment].join('#');
}

/** Addresses under which the studio's image storage gives a resized copy; other addresses come back as they are. */
export const OSS = {
  image: (wanted: Wanted) => resizeImage(wanted, 1, 'webp'),
  image2x: (wanted: Wanted) => resizeImage(wanted, 2, 'png'),
};
