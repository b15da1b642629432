import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { colors } from '@/config/colors';

const SHADES = [colors.nightPage, `${colors.nightPage}00`, colors.nightPage] as const;

/** Lets a cover's colours shine on the ground behind it. */
export const CoverLight = ({ artwork }: { artwork: string | undefined }) => (
  <>
    {artwork && (
      <Image
        accessibilityLabel=""
        source={artwork}
        blurRadius={40}
        contentFit="cover"
        style={[StyleSheet.absoluteFill, styles.light]}
      />
    )}
    <LinearGradient colors={SHADES} style={StyleSheet.absoluteFill} />
  </>
);

const styles = StyleSheet.create({ light: { opacity: 0.8 } });
