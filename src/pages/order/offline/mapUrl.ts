import type { VoucherStore } from '@/services/orderVirtual';
import { addressText } from '@/utils/places';

/** Opens the map app where the phone has it, else the map on the web. A store without coordinates is looked for. */
export function mapUrl(store: VoucherStore): string {
  const place = [Number(store.longitude), Number(store.latitude)];
  const name = encodeURIComponent(store.name);
  const wanted = place.every(Boolean)
    ? `marker?position=${place}&name=${name}`
    : `search?keyword=${encodeURIComponent(addressText(store))}%20${name}`;
  return `https://uri.amap.com/${wanted}&callnative=1`;
}
