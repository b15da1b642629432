/*
 * Turns a number of seconds into clock text, with hours only from 3600 on.
 */
import { twoDigits } from './twoDigits';

/** 59.9 is 00:59, an hour and two minutes 01:02:00. */
export function formatSeconds(value: number): string {
  const seconds = Math.floor(value);
  // For 3720 this gives 62 % 60 = 2 minutes and 0 seconds; the hour is put in front below.
  const parts = [Math.floor(seconds / 60) % 60, seconds % 60];
  return (seconds < 3600 ? parts : [Math.floor(seconds / 3600), ...parts]).map(twoDigits).join(':');
}
