/*
 * Draws a strip saying that the timetable is not up to date and that what is there stays, with a
 * button that calls `onRetry`. It keeps no state: whoever draws it decides when it appears and
 * goes. The title alone has the alert role, for screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';

/** Over a schedule that could not be refreshed. */
export const FailureBanner = ({ onRetry }: { onRetry: () => void }) => (
  <View style={styles.banner}>
    <View style={styles.texts}>
      <Text role="alert" style={styles.title}>
        课表暂未更新
      </Text>
      <Text style={styles.text}>当前内容会继续保留</Text>
    </View>
    <Press hitSlop={8} onPress={onRetry} style={styles.retry} pressedStyle={styles.pressed}>
      <Text style={styles.retryText}>重试</Text>
    </Press>
  </View>
);

/**
 * `flex: 1` gives the texts all the width that the button leaves, which keeps the button at the
 * right edge.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 16,
    marginTop: 2,
    marginBottom: 10,
    paddingHorizontal: 14,
    paddingVertical: 10,
    borderWidth: 1,
    borderColor: '#FED7AA',
    borderRadius: 12,
    backgroundColor: '#FFF7ED',
  },
  texts: { flex: 1, gap: 2 },
  title: { color: '#9A3412', fontSize: 14, fontWeight: '600' },
  text: { color: '#C2410C', fontSize: 12 },
  retry: { paddingHorizontal: 14, paddingVertical: 7, borderRadius: 15, backgroundColor: '#FFEDD5' },
  pressed: { opacity: 0.7 },
  retryText: { color: '#9A3412', fontSize: 13, fontWeight: '600' },
});
