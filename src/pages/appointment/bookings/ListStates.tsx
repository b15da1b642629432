/*
 * Gives a list of bookings its two edge states: what stands in place of the rows, and the footer
 * below them. Both parts depend only on the flags passed in and hand presses back to the caller.
 */
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { appointmentLoadErrorMessage } from '../shared/gate';
import { Failure } from '../shared/LoadState';

interface ListState {
  waiting: boolean;
  failed: boolean;
  onRetry: () => void;
}

/** In place of the bookings. */
export function ListEmpty({ waiting, failed, onRetry }: ListState) {
  // A failure outranks waiting, so the retry stays in view until the caller clears the flag.
  if (failed) {
    return (
      <View style={styles.failure}>
        <Failure title={appointmentLoadErrorMessage()} onRetry={onRetry} />
      </View>
    );
  }
  return (
    <View style={styles.area}>
      {waiting && <ActivityIndicator color="#111827" />}
      <Text style={styles.text}>{waiting ? '正在加载' : '当前状态下暂无预约'}</Text>
    </View>
  );
}

interface EndState {
  loadingMore: boolean;
  more: boolean;
  failed: boolean;
  onMore: () => void;
}

/** Below the bookings; a press also asks for what scrolling on would bring. */
export function ListEnd({ loadingMore, more, failed, onMore }: EndState) {
  // The first match wins: loading, failure, more, end. A running retry therefore reads as loading
  // even if failed is still set.
  const text = loadingMore
    ? '加载中'
    : failed
      ? '加载失败，点击重试'
      : more
        ? '上拉加载更多'
        : '没有更多预约';
  // Pressable only when idle with something left to fetch, be it further rows or a failed page.
  // With more and failed both false it is a plain closing line, and during loading a second press
  // cannot ask again.
  return (
    <Pressable disabled={loadingMore || !(more || failed)} onPress={onMore} style={styles.end}>
      {loadingMore && <ActivityIndicator size="small" color="#6B7280" />}
      <Text style={styles.text}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  // The list has the margins of the screen already.
  failure: { marginHorizontal: -16 },
  area: { alignItems: 'center', gap: 12, paddingVertical: 64 },
  end: { flexDirection: 'row', height: 44, alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { color: '#6B7280', fontSize: 13 },
});
