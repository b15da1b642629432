import { colors } from '@/config/colors';
import type { WebPageProps } from './WebPage.types';

const ALLOWED = 'allow-scripts allow-forms allow-popups';

/** What a page may do in its frame. One from the app's own address would reach the app, so it counts as a stranger. */
const rightsOf = ({ origin }: URL) =>
  origin === window.location.origin ? ALLOWED : `${ALLOWED} allow-same-origin`;

export function WebPage({ url }: WebPageProps) {
  const address = URL.canParse(url, window.location.href) && new URL(url, window.location.href);
  // A "javascript:" address would run within the app itself.
  if (!address || !/^https?:$/.test(address.protocol)) return null;
  return (
    <iframe
      title={url}
      src={url}
      sandbox={rightsOf(address)}
      style={{ flex: 1, border: 0, backgroundColor: colors.white }}
    />
  );
}
