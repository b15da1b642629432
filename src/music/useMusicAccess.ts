import { useAppNavigation } from '@/components/navigation';
import { systemAlert } from '@/platform/systemAlert';
import { presentMusicErrorOnce } from './musicErrors';
import { type MusicCapability, requireMusicRight } from './rights';
import { mt } from './shared/texts';

export interface MusicAccess {
  openMembership: () => void;
  /** Says that a membership is needed, and leads to it. */
  explain: () => void;
  /** Fails, once it has been explained, when the member may not do it. */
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

  async function require(key: MusicCapability) {
    try {
      await requireMusicRight(userId, key);
    } catch (error) {
      presentMusicErrorOnce(error, explain);
      throw error;
    }
  }

  return { openMembership, explain, require };
}
