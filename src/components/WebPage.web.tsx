import { colors } from '@/config/colors';
import { pageAddress } from '@/utils/webAddress';
import { OtherLink } from './otherLink';
import type { WebPageProps } from './WebPage.types';

const ALLOWED = 'allow-scripts allow-forms allow-popups';

/** What a page may do in its frame. One from the app's own address would reach the app, so it counts as a stranger. */
const rightsOf = ({ origin }: URL) =>
  origin === window.location.origin ? ALLOWED : `${ALLOWED} allow-same-origin`;

export function WebPage({ url }: WebPageProps) {
  // The stand-in studio's pages lie beside the app.
  const address = pageAddress(/^\/[^/]/.test(url) ? window.location.origin + url : url);
  if (!address || !URL.canParse(address)) return <OtherLink link={url} />;
  return (
    <iframe
      title={url}
      src={address}
      sandbox={rightsOf(new URL(address))}
      style={{ flex: 1, border: 0, backgroundColor: colors.white }}
    />
  );
}
