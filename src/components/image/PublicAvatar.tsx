import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import defaultAvatar from '@/images/default-avatar.png';
import { ThemeFastImage } from './ThemeFastImage';

interface PublicAvatarProps {
  avatar?: string | null;
  /** The diameter. */
  size?: number;
  /** The frame where `size` is 0. */
  style?: StyleProp<ViewStyle>;
  otherStyle?: StyleProp<ViewStyle>;
}

const frame = (size: number): ViewStyle => ({
  width: size,
  height: size,
  borderRadius: size / 2,
  overflow: 'hidden',
});

/** A member's picture in a circle, or the default one. */
export const PublicAvatar = ({ avatar, size = 36, style = frame(36), otherStyle }: PublicAvatarProps) => (
  <View style={[size ? frame(size) : style, otherStyle]}>
    <ThemeFastImage
      source={{ uri: avatar ?? '' }}
      errImg={defaultAvatar}
      style={size ? { width: size, height: size } : StyleSheet.absoluteFill}
    />
  </View>
);
