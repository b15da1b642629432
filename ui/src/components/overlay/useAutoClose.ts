/*
 * Runs a timer while something is visible and calls the latest `onClose` at its end; hiding or
 * unmounting before then cancels it.
 */
import { useEffect } from 'react';
import { useLatest } from '../useLatest';

/** Closes what has been visible for `duration` milliseconds. */
export function useAutoClose(visible: boolean, duration: number, onClose: (() => void) | undefined) {
  const close = useLatest(onClose);
  useEffect(() => {
    if (!visible) return;
    const timer = setTimeout(() => close.current?.(), duration);
    return () => clearTimeout(timer);
  }, [visible, duration, close]);
}
