import { useSyncExternalStore } from 'react';
import { Listeners } from '@/utils/listeners';

/** Width to height of the pictures seen in this run: a picture shown again has its height at once. */
const known = new Map<string, number>();
const listeners = new Listeners();

export function learnProportion(address: string, proportion: number): void {
  if (known.get(address) === proportion) return;
  known.set(address, proportion);
  listeners.tell();
}

/** Width to height of each picture; undefined until it has been seen. */
export function useProportions(addresses: (string | undefined)[]): (number | undefined)[] {
  const text = useSyncExternalStore(listeners.subscribe, () =>
    addresses.map(address => known.get(address ?? '') ?? '').join(' '),
  );
  return text.split(' ').map(one => Number(one) || undefined);
}
