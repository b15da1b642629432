import { colors } from '@/config/colors';
import type { WebPageProps } from './WebPage.types';

/** A "javascript:" address would run within the app itself. */
const isPage = (url: string) => /^https?:$/.test(new URL(url, window.location.href).protocol);

export const WebPage = ({ url }: WebPageProps) =>
  URL.canParse(url, window.location.href) && isPage(url) ? (
    <iframe title={url} src={url} style={{ flex: 1, border: 0, backgroundColor: colors.white }} />
  ) : null;
