/*
 * Draws the play and heart buttons of an album. Playing is left to the caller through `onPlay`,
 * while the heart checks the login and writes the opposite of what is shown. The heart's look, its
 * label and the value written all come from the same `liked`, so they agree within a draw.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { isLiked, useMusicFavorites } from '@/music/favorites';
import { likeMusic } from '@/music/likeMusic';
import { MusicRequestError } from '@/music/musicService';
import { mt } from '@/music/shared/texts';
import type { MusicAlbum } from '@/services/album';
import { useMemberId } from '@/store/hooks';
import { toasts } from '@/utils/toasts';

interface Props {
  /**
   * Only `id` is sure to be there; without `is_favorit` the album's own mark counts as false.
   */
  album: Pick<MusicAlbum, 'id'> & Partial<MusicAlbum>;
  onPlay: () => void;
}

/** Plays all of an album, and likes it. */
export function AlbumActions({ album, onPlay }: Props) {
  const ensureLogin = useEnsureLogin();
  const userId = useMemberId();
  // The member's favorites and the mark on the album both go into the answer, so the heart can be
  // drawn from what the album brought along.
  const liked = isLiked(useMusicFavorites(userId), 'albums', album.id, Boolean(album.is_favorit));

  const [like] = useWrite(async () => {
    if (!ensureLogin()) return;
    // `liked` is the value at this draw: a filled heart sends false, an empty one true. Catching
    // here turns a rejection into a message, so the write itself ends normally.
    await likeMusic(userId, 'albums', album, !liked).catch(error => {
      // Code -1 has its own message, but only on a MusicRequestError; an error of another class
      // with the same code gets the general one.
      const hasNoNote = error instanceof MusicRequestError && error.code === -1;
      toasts.fail(hasNoNote ? '暂无法收藏该音乐' : mt('failed'));
    });
  });

  return (
    <View style={styles.row}>
      <Press onPress={onPlay} style={styles.play}>
        <LucideIcon name="play" size={16} color={colors.night} fill={colors.night} />
        <Text style={styles.playText}>{mt('playAll')}</Text>
      </Press>
      <Press
        repeats
        accessibilityLabel={mt(liked ? 'unfavorite' : 'addFavorite')}
        onPress={like}
        style={styles.heart}
      >
        <LucideIcon
          name="heart"
          size={20}
          color={liked ? colors.brandTap : colors.white}
          fill={liked ? colors.brandTap : 'none'}
        />
      </Press>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  play: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: 44,
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: colors.white,
  },
  playText: { color: colors.night, fontSize: 15, fontWeight: '600' },
  heart: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.nightField,
  },
});
