import { useWrite } from '@/components/useWrite';
import { showMusicActionError } from './musicErrors';
import { type MusicAccess, useMusicAccess } from './useMusicAccess';

export interface MusicGuard {
  access: MusicAccess;
  /** Runs one action at a time; what fails is told the member. Another tap meanwhile does nothing. */
  run: (action: () => Promise<unknown>) => Promise<void>;
  busy: boolean;
}

export function useMusicAction(userId: number): MusicGuard {
  const access = useMusicAccess(userId);
  const [run, busy] = useWrite(async (action: () => Promise<unknown>) => {
    try {
      await action();
    } catch (error) {
      showMusicActionError(error, access.explain);
    }
  });
  return { access, run, busy };
}
