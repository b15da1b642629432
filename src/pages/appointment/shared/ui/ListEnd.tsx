import { ActivityIndicator, StyleSheet } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { MUTED } from './colors';

interface Props {
  loadingMore: boolean;
  more: boolean;
  failed: boolean;
  /** Says that these are all. */
  allText: string;
  onMore: () => void;
}

/** Below the rows of a list; a press also asks for what scrolling on would bring. */
export function ListEnd({ loadingMore, more, failed, allText, onMore }: Props) {
  const text = loadingMore ? '加载中' : failed ? '加载失败，点击重试' : more ? '上拉加载更多' : allText;
  return (
    <Press disabled={loadingMore || !(more || failed)} onPress={onMore} style={styles.end}>
      {loadingMore && <ActivityIndicator size="small" color={MUTED} />}
      <Text style={styles.text}>{text}</Text>
    </Press>
  );
}

const styles = StyleSheet.create({
  end: { flexDirection: 'row', height: 44, alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { color: MUTED, fontSize: 13 },
});
