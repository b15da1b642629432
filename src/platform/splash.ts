import * as SplashScreen from 'expo-splash-screen';
import type { Splash } from './splash.types';

// It stays until the app has something to show.
SplashScreen.preventAutoHideAsync().catch(() => undefined);
SplashScreen.setOptions({ fade: true });

export const splash: Splash = { hide: () => SplashScreen.hide() };
