import { useState } from 'react';
import { normalizeAppointmentImageUrl } from './imageUrl';

/** The address to load a picture from, and whether to draw its stand-in. Another address is tried anew. */
export function usePicture(uri: string | undefined, size: number) {
  const address = normalizeAppointmentImageUrl(uri, size);
  const [tried, setTried] = useState({ address, failed: false });
  if (tried.address !== address) setTried({ address, failed: false });
  const onError = () => setTried({ address, failed: true });
  const missing = !address || (tried.address === address && tried.failed);
  return { address, missing, onError };
}
