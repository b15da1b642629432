import { Platform } from 'react-native';

// A browser without the font would fall back to a serif one.
const family = (name: string) => (Platform.OS === 'web' ? `${name}, System` : name);

/** How many times as large as drawn a text may grow, as the member sets it on the phone. */
export const MAX_TEXT_SCALE = 1.3;

export const fonts = { regular: family('PingFangSC-Regular'), medium: family('PingFangSC-Medium') };
