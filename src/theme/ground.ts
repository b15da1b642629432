import { processColor } from 'react-native';

/** Red, green and blue up to 255; undefined for no colour and one that lets everything through. */
function partsOf(color: string | undefined): number[] | undefined {
  const number = processColor(color);
  if (typeof number !== 'number' || number >>> 24 === 0) return undefined;
  return [number >> 16, number >> 8, number].map(part => part & 0xff);
}

/** Whether light text is read best on that colour. */
export function isDarkColor(color: string | undefined, otherwise = false): boolean {
  const parts = partsOf(color);
  if (!parts) return otherwise;
  const [red = 0, green = 0, blue = 0] = parts;
  return 0.3 * red + 0.6 * green + 0.1 * blue < 128;
}

/** How much light an eye sees of it, from 0 for black to 1 for white. */
export function luminance(color: string): number | undefined {
  const parts = partsOf(color);
  if (!parts) return undefined;
  const [red = 0, green = 0, blue = 0] = parts.map(part => (part / 255) ** 2.2);
  return 0.21 * red + 0.72 * green + 0.07 * blue;
}
