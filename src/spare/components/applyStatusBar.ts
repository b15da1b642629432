import { colors } from '@/config/colors';
import { systemBars } from '@/platform/systemBars';
import type { BarConfig } from '@/platform/systemBars.types';

/** Sets the status bar at once, past what the screens ask for; false when it can't be set. */
export function applyStatusBar(config: BarConfig): unknown {
  try {
    return systemBars.apply(config);
  } catch {
    return false;
  }
}

export const applyDarkStatusBar = (backgroundColor = colors.night, translucent = false) =>
  applyStatusBar({ barStyle: 'light-content', backgroundColor, translucent });

export const applyLightStatusBar = (backgroundColor = '#F4F5F7', translucent = false) =>
  applyStatusBar({ barStyle: 'dark-content', backgroundColor, translucent });
