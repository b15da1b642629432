import type { AppNavigation } from '@/components/navigation';
import { openOtherLink } from '@/components/otherLink';
import { outsideRoute } from '@/components/outsideRoute';
import { pageAddress } from '@/utils/webAddress';

/** Opens what a text from outside links to: a page of the web, a phone number, or a screen as `tavik://goods/detail?id=1`. */
export function followLink(navigation: AppNavigation, address: string): void {
  const url = pageAddress(address);
  const [, name, query] = /^tavik:\/\/([^?#]+)(?:\?([^#]*))?/i.exec(address) ?? [];
  if (url) navigation.navigate('webView', { url });
  else if (name) outsideRoute(navigation, name, Object.fromEntries(new URLSearchParams(query)))?.();
  else openOtherLink(address);
}
