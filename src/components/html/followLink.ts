import type { AppNavigation } from '@/components/navigation';
import { outsideRoute } from '@/components/outsideRoute';

/** Opens what a text from outside links to: a page of the web, or a screen as `tavik://goods/detail?id=1`. */
export function followLink(navigation: AppNavigation, address: string): void {
  if (/^https?:\/\//i.test(address)) navigation.navigate('webView', { url: address });
  const [, name, query] = /^tavik:\/\/([^?#]+)(?:\?([^#]*))?/i.exec(address) ?? [];
  if (name) outsideRoute(navigation, name, Object.fromEntries(new URLSearchParams(query)))?.();
}
