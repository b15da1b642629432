import { useCallback, useMemo, useState } from 'react';
import { normalizeAppointmentImageUrl } from './imageUrl';

/** The address to load a picture from, and whether to draw its stand-in. Another address is tried anew. */
export function usePicture(uri: string | undefined, size: number) {
  const address = useMemo(() => normalizeAppointmentImageUrl(uri, size), [uri, size]);
  const [tried, setTried] = useState({ address, failed: false });
  if (tried.address !== address) setTried({ address, failed: false });
  const onError = useCallback(() => setTried({ address, failed: true }), [address]);
  const missing = !address || (tried.address === address && tried.failed);
  return { address, missing, onError };
}
