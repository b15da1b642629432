/*
 * Fills the place of the missing rows with a failure that can be retried, a spinner, or the
 * message that no booking matches.
 */
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { Failure } from '../shared/ui/LoadState';

interface Props {
  waiting: boolean;
  failed: boolean;
  onRetry: () => void;
}

/** In place of the bookings. */
export function ListEmpty({ waiting, failed, onRetry }: Props) {
  // Checked first, so a failure wins even while waiting is set.
  if (failed) return <Failure within onRetry={onRetry} />;
  return (
    <View style={styles.area}>
      {waiting && <ActivityIndicator color="#111827" />}
      <Text style={styles.text}>{waiting ? '正在加载' : '当前状态下暂无预约'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', gap: 12, paddingVertical: 64 },
  text: { color: '#6B7280', fontSize: 13 },
});
