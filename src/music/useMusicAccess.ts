import { useAppNavigation } from '@/components/navigation';
import { systemAlert } from '@/platform/systemAlert';
import { toasts } from '@/utils/toasts';
import { presentMusicErrorOnce } from './musicErrors';
import { MusicRequestError } from './musicService';
import { type MusicCapability, requireMusicRight } from './rights';
import { mt } from './shared/texts';

export interface MusicAccess {
  openMembership: () => void;
  /** Says that a membership is needed, and leads to it. */
  explain: () => void;
  /** Fails, once it has been explained, when the member may not do it or the studio can't be asked. */
  require: (key: MusicCapability) => Promise<void>;
}

export function useMusicAccess(userId: number): MusicAccess {
  const navigation = useAppNavigation();

  const openMembership = () => navigation.navigate(userId > 0 ? 'card/list' : 'login');

  const explain = () =>
    systemAlert(mt('membershipRequired'), mt('membershipHint'), [
      { text: mt('cancel'), style: 'cancel' },
      { text: mt('viewMembership'), onPress: openMembership },
    ]);

  const require = (key: MusicCapability) =>
    requireMusicRight(userId, key).catch((error: unknown) => {
      presentMusicErrorOnce(error, () =>
        error instanceof MusicRequestError ? toasts.fail(error.message) : explain(),
      );
      throw error;
    });

  return { openMembership, explain, require };
}
