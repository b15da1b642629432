import { useWrite } from '@/components/useWrite';
import { showMusicActionError } from './musicErrors';
import { type MusicAccess, useMusicAccess } from './useMusicAccess';

type Action = () => Promise<unknown>;

export interface MusicGuard {
  access: MusicAccess;
  /** Runs an action; what fails is told the member. */
  attempt: (action: Action) => Promise<void>;
  /** The same for one action at a time: another tap meanwhile does nothing. */
  run: (action: Action) => Promise<void>;
  busy: boolean;
}

export function useMusicAction(userId: number): MusicGuard {
  const access = useMusicAccess(userId);
  const attempt = (action: Action) =>
    action().then(
      () => undefined,
      (error: unknown) => showMusicActionError(error, access.explain),
    );
  const [run, busy] = useWrite(attempt);
  return { access, attempt, run, busy };
}
