import type { SystemBars } from './systemBars.types';

const NAME = 'Orvelle';

/** In a browser the bar is the browser's own, which takes the page's theme colour and title. */
export const systemBars: SystemBars = {
  apply({ backgroundColor, title }) {
    const meta =
      document.querySelector<HTMLMetaElement>('meta[name=theme-color]') ?? document.createElement('meta');
    meta.name = 'theme-color';
    meta.content = backgroundColor;
    document.head.append(meta);
    if (title !== undefined) document.title = title ? `${title} · ${NAME}` : NAME;
    return true;
  },
};
