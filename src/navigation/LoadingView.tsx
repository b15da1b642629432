import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { primaryBackgroundColor } from '@/config/config';

export function LoadingView() {
  return (
    <View style={styles.view}>
      <ActivityIndicator animating size="small" color="#fff" />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: primaryBackgroundColor },
});
