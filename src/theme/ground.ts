import { processColor } from 'react-native';

/** Whether light text is read best on that colour. */
export function isDarkColor(color: string | undefined, otherwise = false): boolean {
  const number = processColor(color);
  if (typeof number !== 'number' || number >>> 24 === 0) return otherwise;
  const [red, green, blue] = [number >> 16, number >> 8, number].map(part => part & 0xff);
  return 0.3 * (red ?? 0) + 0.6 * (green ?? 0) + 0.1 * (blue ?? 0) < 128;
}
