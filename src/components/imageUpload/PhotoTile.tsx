/*
 * Draws one photo of an upload list, with a cover that depends on how far its upload has come. It
 * holds no state: the list passes in `state` and gets presses back through the callbacks.
 */
import { ActivityIndicator, type ImageStyle, StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageCache } from '@/components/image/ImageCache';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';

interface PhotoTileProps {
  /**
   * Either a stored path or the address of a photo still on the phone.
   */
  uri: string;
  /**
   * Goes on both the tile and the picture inside, so one width and height resizes both.
   */
  style?: ImageStyle;
  /** Of a photo that is not stored yet. */
  state?: 'sending' | 'failed';
  onRetry?: () => void;
  onRemove: () => void;
}

/**
 * The remove button comes last so that it lies above the cover and can be pressed in every state.
 */
export const PhotoTile = ({ uri, style, state, onRetry, onRemove }: PhotoTileProps) => (
  <View style={[styles.tile, style]}>
    <ImageCache source={{ uri }} style={[styles.image, style]} />
    {state === 'sending' && (
      <View accessible accessibilityLabel={tx('上传中')} style={styles.cover}>
        <ActivityIndicator color={colors.white} />
      </View>
    )}
    {state === 'failed' && (
      <Press accessibilityLabel={tx('重新上传')} onPress={onRetry} style={styles.cover}>
        <LucideIcon name="rotate-cw" size={20} color={colors.white} />
        <Text style={styles.text}>点按重试</Text>
      </Press>
    )}
    <Press accessibilityLabel={tx('删除图片')} hitSlop={10} onPress={onRemove} style={styles.remove}>
      <LucideIcon name="close-circle" size={20} color={colors.second} fill={colors.white} />
    </Press>
  </View>
);

/**
 * The remove button hangs 11 over the corner, within the tile's right margin of 15.
 */
const styles = StyleSheet.create({
  tile: { width: 75, height: 75, marginRight: 15, marginBottom: 10 },
  image: { width: 75, height: 75, borderRadius: 3 },
  cover: {
    ...StyleSheet.absoluteFill,
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 3,
    backgroundColor: colors.mask,
  },
  text: { fontSize: 11, color: colors.white },
  remove: { position: 'absolute', top: -11, right: -11 },
});
