/*
 * Draws a fixed picture above a loading text, centred in the room its parent gives. It follows no
 * loading itself: whoever renders it decides when the real page takes its place. `style` comes
 * last and wins over the defaults.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import picture from '@/images/picturePlaceholder.png';

/** Stands in a carousel where a picture is not drawn yet. */
export function ImagePlaceholder({ style }: { style?: StyleProp<ViewStyle> }) {
  return (
    <View style={[styles.view, style]}>
      <Image source={picture} style={styles.picture} />
      <Text style={styles.text}>加载中...</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: 80, height: 80 },
  text: { marginTop: 8, color: colors.off },
});
