import { useEffect } from 'react';
import { onBackButton } from '@/platform/backButton';
import { useLatest } from '@/utils/latest';

/** For all that lies over a screen: while it is open, the phone's back button calls `close` and the screen stays. */
export function useBackButton(open: boolean, close: () => void): void {
  const latest = useLatest(close);
  useEffect(() => (open ? onBackButton(() => latest.current()) : undefined), [open, latest]);
}
