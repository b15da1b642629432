import type { AppNavigation } from '@/components/navigation';
import { LinkingFunc } from '@/components/openTel';
import { outsideRoute } from '@/components/outsideRoute';

/** Opens what a text from outside links to: a page of the web, a phone number, or a screen as `tavik://goods/detail?id=1`. */
export function followLink(navigation: AppNavigation, address: string): void {
  if (/^https?:\/\//i.test(address)) navigation.navigate('webView', { url: address });
  const [, phone] = /^tel:([+\d() -]+)$/i.exec(address) ?? [];
  if (phone) void LinkingFunc.openTel(phone.replace(/[^+\d]/g, ''));
  const [, name, query] = /^tavik:\/\/([^?#]+)(?:\?([^#]*))?/i.exec(address) ?? [];
  if (name) outsideRoute(navigation, name, Object.fromEntries(new URLSearchParams(query)))?.();
}
