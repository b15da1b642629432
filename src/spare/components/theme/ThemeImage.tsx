/*
 * Shows a remote picture and hands it a fallback for when there is nothing to show. A source that
 * is null, or whose uri is absent or empty, is marked as missing, and `errImg` serves both as the
 * error image and inside the lost view.
 */
import { Image, StyleSheet, View } from 'react-native';
import { Picture, type PictureProps } from '@/components/image/Picture';
import { colors } from '@/config/colors';
import failed from '@/images/fetchStatus/networkImageError.png';

interface ThemeImageProps extends PictureProps {
  source?: { uri?: string } | null;
}

/** Shows `errImg` also where the picture can't be loaded. */
export const ThemeImage = ({ source, errImg = failed, ...rest }: ThemeImageProps) => (
  <Picture
    {...rest}
    fadeIn
    source={source}
    missing={!source?.uri}
    errImg={errImg}
    lostView={<StatusView image={errImg} />}
  />
);

/**
 * Fills its parent and centres the image at 80% of each side, uncropped.
 */
const StatusView = ({ image }: { image: number }) => (
  <View style={styles.status}>
    <Image source={image} resizeMode="contain" style={styles.statusImage} />
  </View>
);

const styles = StyleSheet.create({
  status: {
    width: '100%',
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  statusImage: { width: '80%', height: '80%' },
});
