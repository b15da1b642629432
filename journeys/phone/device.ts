import { page } from './page.ts';

const { fileMetadata } = await (await page.fetch('/metadata.json')).json();

/** Whether the app is the one that iPhones run. */
export const isIPhone = 'ios' in fileMetadata;

/** How much larger than usual the member has chosen the system's type. */
export const fontScale = Number(page.localStorage.getItem('playedType') ?? 1);

interface Device {
  /** What the system's bars take of the screen. */
  insets: { top: number; right: number; bottom: number; left: number };
  /** What the phone says of itself to React Native, and to Expo. */
  constants: object;
  about: object;
}

const iPhone: Device = {
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
  constants: { osVersion: '26.0', systemName: 'iOS', interfaceIdiom: 'phone', forceTouchAvailable: false },
  about: { osName: 'iOS', osVersion: '26.0', modelName: 'iPhone 14', manufacturer: 'Apple', brand: 'Apple' },
};

const pixel: Device = {
  insets: { top: 24, right: 0, bottom: 24, left: 0 },
  constants: {
    Version: 36,
    Release: '16',
    Model: 'Pixel',
    Brand: 'google',
    Manufacturer: 'Google',
    Serial: '',
    Fingerprint: '',
    uiMode: 'normal',
  },
  about: { osName: 'Android', osVersion: '16', modelName: 'Pixel', manufacturer: 'Google', brand: 'google' },
};

export const { insets, constants, about } = isIPhone ? iPhone : pixel;
