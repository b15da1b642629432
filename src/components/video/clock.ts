import { twoDigits } from '@/utils/twoDigits';

/** A place in a video: "00:02:05". Its minutes go on beyond the hour. */
export function clockText(seconds: number): string {
  const whole = Math.floor(Math.max(0, seconds || 0));
  return `00:${twoDigits(Math.floor(whole / 60))}:${twoDigits(whole % 60)}`;
}
