import type { SystemBars } from './systemBars.types';

/** In a browser the bar is the browser's own, which takes the page's theme colour. */
export const systemBars: SystemBars = {
  apply({ backgroundColor }) {
    const meta =
      document.querySelector<HTMLMetaElement>('meta[name=theme-color]') ?? document.createElement('meta');
    meta.name = 'theme-color';
    meta.content = backgroundColor;
    document.head.append(meta);
    return true;
  },
};
