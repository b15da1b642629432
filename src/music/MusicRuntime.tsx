/*
 * Loads the supervisor module once music has started and runs it for the current member, ending
 * and restarting it when the member changes.
 */
import { useEffect } from 'react';
import { useMemberId } from '@/store/hooks';
import { useMusicStarted } from './shared/started';

const loadSupervisor = () => import('./supervisor');

/** Watches over the playing track, once there is one; draws nothing. */
export function MusicRuntime() {
  const started = useMusicStarted();
  const member = useMemberId();
  useEffect(() => {
    if (!started) return;
    // The cleanup may run before the import resolves; then supervision must not begin.
    let gone = false;
    let end: (() => void) | undefined;
    loadSupervisor().then(
      ({ supervise }) => {
        if (!gone) end = supervise(member);
      },
      () => undefined,
    );
    return () => {
      gone = true;
      end?.();
    };
  }, [started, member]);
  return null;
}
