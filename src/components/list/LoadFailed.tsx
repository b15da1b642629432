/*
 * Reuses the empty view with another picture, shows the reason as its text and puts a button below
 * that calls `onRetry`.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import loadFailed from '@/images/fetchStatus/loadFailed.png';
import { ThemeStyle } from '@/theme/styles';
import { ListEmptyView } from './ListEmptyView';

/** Stands where nothing could be loaded, with the reason and a way to try again. */
export function LoadFailed({ reason, onRetry }: { reason: string; onRetry: () => void }) {
  return (
    <View style={styles.area}>
      <ListEmptyView source={loadFailed} desc={reason} style={styles.picture} />
      <Press onPress={onRetry} style={styles.retry}>
        <Text style={styles.retryText}>重新加载</Text>
      </Press>
    </View>
  );
}

/**
 * `picture` takes back the `flex: 1` of the empty view; otherwise it would fill the area and push
 * the button to the bottom. The button's margin of 30 matches the padding left above the picture.
 */
const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', paddingBottom: 15 },
  retry: {
    paddingHorizontal: 24,
    paddingVertical: 10,
    marginBottom: 30,
    borderRadius: 20,
    borderWidth: 1,
    borderColor: ThemeStyle.themeColor,
  },
  retryText: { fontSize: 14, color: ThemeStyle.themeColor },
});
