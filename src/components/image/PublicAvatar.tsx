import { View } from 'react-native';
import defaultAvatar from '@/images/default-avatar.png';
import { ThemeFastImage } from './ThemeFastImage';

interface PublicAvatarProps {
  avatar?: string | null;
  /** The diameter. */
  size?: number;
}

/** A member's picture in a circle, or the default one. */
export const PublicAvatar = ({ avatar, size = 36 }: PublicAvatarProps) => (
  <View style={{ width: size, height: size, borderRadius: size / 2, overflow: 'hidden' }}>
    <ThemeFastImage
      source={{ uri: avatar ?? '' }}
      errImg={defaultAvatar}
      style={{ width: size, height: size }}
    />
  </View>
);
