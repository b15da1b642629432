import { Pressable, StyleSheet, Text, View } from 'react-native';
import { tx } from '@/i18n/tx';
import loadFailed from '@/images/fetchStatus/loadFailed.png';
import { ThemeStyle } from '@/theme/styles';
import { ListEmptyView, type ListEmptyViewProps } from './ListEmptyView';

export interface ListEmptyAreaProps {
  defaultRequest: boolean;
  /** No request runs. */
  fetchAllow: boolean;
  /** The last request has brought the end of the list. */
  noMore: boolean;
  /** Why the last request failed. */
  failed?: string;
  onRetry: () => void;
  emptyProps?: ListEmptyViewProps;
}

/** What a list without rows shows: that it loads, that it failed, or that there is nothing. */
export function ListEmptyArea(props: ListEmptyAreaProps) {
  const { defaultRequest, fetchAllow, noMore, failed, onRetry, emptyProps } = props;
  if (failed) {
    return (
      <View style={styles.area}>
        <ListEmptyView source={loadFailed} desc={failed} style={styles.picture} />
        <Pressable accessibilityRole="button" onPress={onRetry} style={styles.retry}>
          <Text style={styles.retryText}>{tx('重新加载')}</Text>
        </Pressable>
      </View>
    );
  }
  if (noMore) {
    return (
      <View style={styles.area}>
        <ListEmptyView {...emptyProps} />
      </View>
    );
  }
  if (fetchAllow && !defaultRequest) return null;
  return (
    <View style={styles.area}>
      <Text style={styles.loading}>{tx('正在获取数据')}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { flexGrow: 0, flexShrink: 0, flexBasis: 'auto', paddingBottom: 15 },
  loading: { marginTop: 15, fontSize: 15, color: ThemeStyle.themeColor },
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
