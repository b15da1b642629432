/*
 * Fills the space it is given with a centred spinner on the primary background, for use while a
 * module or a decision is awaited.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { colors } from '@/config/colors';
import { primaryBackgroundColor } from '@/config/config';

export function LoadingView() {
  return (
    <View style={styles.view}>
      <ActivityIndicator animating size="small" color={colors.white} />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: primaryBackgroundColor },
});
