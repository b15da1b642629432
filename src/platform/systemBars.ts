import { NativeModules, Platform, StatusBar } from 'react-native';
import type { SystemBars } from './systemBars.types';

export const systemBars: SystemBars = {
  apply({ barStyle, backgroundColor, translucent = false }) {
    if (Platform.OS !== 'android') {
      StatusBar.setHidden(false, 'none');
      StatusBar.setBarStyle(barStyle, false);
      return true;
    }
    const method = barStyle === 'light-content' ? 'applyDarkStatusBar' : 'applyLightStatusBar';
    const answer: unknown = NativeModules.TavikDiagnostics?.[method]?.(backgroundColor, translucent);
    if (answer instanceof Promise) answer.catch(() => undefined);
    return answer ?? true;
  },
};
