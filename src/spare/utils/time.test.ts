/*
 * Checks the texts for past and remaining time against a fixed now.
 */
import { downTiming, timeBefore } from './time';

/**
 * Months count from 0, so 2 is March.
 */
const NOW = new Date(2026, 2, 5, 14, 30, 20, 700).getTime();
/**
 * Drops the 700 milliseconds, as server times are whole seconds.
 */
const seconds = Math.floor(NOW / 1000);
const [MINUTE, HOUR, DAY] = [60, 3600, 86400];

test.each([
  [59, '刚刚'],
  [59 * MINUTE, '59分钟前'],
  [HOUR, '1小时前'],
  [47 * HOUR, '1天前'],
  [6 * DAY, '2026-02-27'],
  [13 * DAY, '2026-02-20'],
  [400 * DAY, '2025-01-29'],
  [-60, '刚刚'],
])('%d seconds ago', (ago, before) => expect(timeBefore(String(seconds - ago), NOW)).toBe(before));

// 90061 is 86400 + 3600 + 60 + 1, one of each part.
test.each([
  [90_061, '01天01小时01分01秒'],
  [59, '00小时00分59秒'],
  [40 * DAY, '40天00小时00分00秒'],
  [0, '已结束'],
])('%d seconds left', (left, text) => expect(downTiming(seconds + left, NOW).str).toBe(text));
