/*
 * Clips a picture to a circle and hands over a default one for when it can't be shown. A `size`
 * other than 0 sets the frame's width, height and radius; with 0 the caller's `style` forms the
 * frame.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import defaultAvatar from '@/images/default-avatar.png';

interface PublicAvatarProps {
  avatar?: string | null;
  /** The diameter. */
  size?: number;
  /** The frame where `size` is 0. */
  style?: StyleProp<ViewStyle>;
  /**
   * Applied last in both cases, so it can override the frame.
   */
  otherStyle?: StyleProp<ViewStyle>;
}

/** A member's picture in a circle, or the default one. */
export const PublicAvatar = ({ avatar, size = 36, style = styles.frame, otherStyle }: PublicAvatarProps) => (
  <View
    style={[size ? [styles.clip, { width: size, height: size, borderRadius: size / 2 }] : style, otherStyle]}
  >
    <ThemeFastImage
      source={{ uri: avatar ?? '' }}
      errImg={defaultAvatar}
      style={{ width: size, height: size }}
    />
  </View>
);

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  frame: { width: 36, height: 36, borderRadius: 18, overflow: 'hidden' },
});
