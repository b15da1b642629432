/*
 * Draws a small line below a list, either a spinner with its text or the words that nothing more
 * follows.
 */
import { ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

interface LoadMoreListFooterProps {
  loading?: boolean;
  noMore?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function LoadMoreListFooter({ loading = false, noMore = false, style }: LoadMoreListFooterProps) {
  // With neither flag set the footer takes up no height at all. When both are set, `loading`
  // decides the text.
  if (!loading && !noMore) return null;
  return (
    <View style={[styles.box, style]}>
      {loading && <ActivityIndicator size="small" color={colors.faint} />}
      <Text style={styles.text}>{loading ? '加载中...' : '没有更多了~'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { height: 30, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { color: colors.second },
});
