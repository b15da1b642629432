/*
 * Listens to the app's state while the component is mounted and keeps a stamp in whole seconds.
 * When the app turns active again and the stamp is old enough, it checks the connection and then
 * runs the newest callback.
 */
import { useEffect } from 'react';
import { appState } from '@/platform/appState';
import { reachability } from '@/platform/reachability';
import { useLatest } from '@/utils/latest';

/**
 * In seconds, like `now()`; the time has to exceed it.
 */
const LONG_AWAY = 120;

/** Calls back when the member comes back to the app after a while, with a connection. */
export function useForegroundReturn(onReturn: () => void): void {
  // Callers may pass a new function at each draw without a new subscription, which would reset the
  // stamp.
  const latest = useLatest(onReturn);

  useEffect(() => {
    // The connection check can finish after the unmount; this keeps it from calling back then.
    let gone = false;
    let active = true;
    let stamp = now();
    const remove = appState.subscribe(nowActive => {
      const away = !active;
      active = nowActive;
      if (!away) return;
      if (nowActive && now() - LONG_AWAY > stamp) {
        void reachability.fetch().then(({ connected }) => connected && !gone && latest.current());
      }
      stamp = now();
    });
    return () => {
      gone = true;
      remove();
    };
  }, [latest]);
}

const now = () => Math.floor(Date.now() / 1000);
