import { Platform } from 'react-native';

// A browser without the font would fall back to a serif one.
const family = (name: string) => (Platform.OS === 'web' ? `${name}, System` : name);

export const fonts = { regular: family('PingFangSC-Regular'), medium: family('PingFangSC-Medium') };
