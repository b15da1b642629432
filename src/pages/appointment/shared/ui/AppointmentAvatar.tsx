/*
 * Draws a round picture over a gradient with a pale halo. usePicture turns the uri into an address
 * and a missing flag, and its onError is handed to the image, so a failed load gets back to the
 * hook. Gradient and halo are drawn in both cases, below the figure or the picture.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { avatarColors } from './palette';
import { usePicture } from './usePicture';

interface Props {
  name?: string;
  uri?: string;
  size?: number;
  style?: StyleProp<ViewStyle>;
}

/** A person's picture in a circle; without one, a figure on colours of their own. */
export const AppointmentAvatar = memo(({ name, uri, size = 44, style }: Props) => {
  // Asks for twice the drawn size, but at least 96: the default 44 gives 88, so 96 is used, while
  // 60 gives 120.
  const { address, missing, onError } = usePicture(uri, Math.max(96, size * 2));
  // An empty name is skipped like an absent one, and the address then decides on the colours.
  const { start, end, icon } = avatarColors(name || address || 'teacher');
  const halo = size * 0.86;
  return (
    <View style={[styles.circle, { width: size, height: size, borderRadius: size / 2 }, style]}>
      <LinearGradient
        colors={[start, end]}
        start={{ x: 0.2, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={styles.fill}
      />
      <View style={[styles.halo, { width: halo, height: halo, borderRadius: halo / 2 }]} />
      {missing ? (
        <View>
          <LucideIcon name="user-round" size={Math.round(size * 0.48)} color={icon} strokeWidth={1.8} />
        </View>
      ) : (
        <Image
          accessibilityLabel=""
          source={address}
          contentFit="cover"
          onError={onError}
          style={styles.fill}
        />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  fill: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  halo: { position: 'absolute', backgroundColor: 'rgba(255,255,255,0.1)' },
});
