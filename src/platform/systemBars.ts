/*
 * Sets the status bar through React Native, except on Android, where a native module does it and
 * its promise goes back to the caller.
 */
import { Platform, StatusBar } from 'react-native';
import { tavikDiagnostics } from './nativeModules';
import type { SystemBars } from './systemBars.types';

export const systemBars: SystemBars = {
  apply({ barStyle, backgroundColor, translucent = false }) {
    if (Platform.OS !== 'android') {
      StatusBar.setHidden(false, 'none');
      StatusBar.setBarStyle(barStyle, false);
      return true;
    }
    const method = barStyle === 'light-content' ? 'applyDarkStatusBar' : 'applyLightStatusBar';
    const answer = tavikDiagnostics[method]?.(backgroundColor, translucent);
    // This keeps a rejection from going unhandled when the caller ignores the answer; whoever
    // awaits the returned promise still sees it.
    answer?.catch(() => undefined);
    return answer ?? true;
  },
};
