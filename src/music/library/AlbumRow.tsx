/*
 * Draws one album as a row with its cover, its title and a heart. It keeps no state: whether the
 * album is liked and whether the row is locked come from the caller, and both presses are only
 * reported back.
 */
import { View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { written } from '@/i18n/written';
import type { MusicAlbum } from '@/services/album';
import { lookStyles } from '@/theme/look';
import { MusicFavoriteButton } from './MusicFavoriteButton';
import { ruled } from './ruled';

interface Props {
  album: MusicAlbum;
  liked: boolean;
  /**
   * Disables opening as well as the heart.
   */
  busy: boolean;
  onOpen: () => void;
  onLike: () => void;
}

/** A liked album. */
export function AlbumRow({ album, liked, busy, onOpen, onLike }: Props) {
  const styles = useStyles();
  // The heart stands beside the pressable part, not inside it, so liking an album doesn't open it.
  return (
    <View style={styles.row}>
      <Press disabled={busy} onPress={onOpen} style={styles.open}>
        <ImageCache source={{ uri: album.img }} style={styles.cover} />
        <Text numberOfLines={2} style={styles.title}>
          {written(album.title)}
        </Text>
      </Press>
      <MusicFavoriteButton liked={liked} title={album.title} disabled={busy} onPress={onLike} />
    </View>
  );
}

/**
 * The least height of 64 is the cover's 48 plus 8 above and below.
 */
const useStyles = lookStyles(look => ({
  row: ruled(look),
  open: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64, paddingVertical: 8 },
  cover: { width: 48, height: 48, borderRadius: 8 },
  title: { flex: 1, color: look.ink, fontSize: 15, lineHeight: 21 },
}));
