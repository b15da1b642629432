import { StyleSheet, View } from 'react-native';
import { LoadFailed } from '@/components/LoadFailed';
import { Waiting } from '@/components/Waiting';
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
  if (failed) return <LoadFailed reason={failed} onRetry={onRetry} />;
  if (noMore) {
    return (
      <View style={styles.area}>
        <ListEmptyView {...emptyProps} />
      </View>
    );
  }
  if (fetchAllow && !defaultRequest) return null;
  return <Waiting />;
}

const styles = StyleSheet.create({
  area: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
