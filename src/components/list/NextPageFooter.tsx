import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { tx } from '@/i18n/tx';

interface NextPageFooterProps {
  loading: boolean;
  failed: boolean;
  onRetry: () => void;
}

/** Stands below the rows while more can follow. Its height never changes: the view would take that for a new end. */
export function NextPageFooter({ loading, failed, onRetry }: NextPageFooterProps) {
  return (
    <View style={styles.footer}>
      {loading && <ActivityIndicator size="small" color="#999" />}
      {failed && (
        <Pressable accessibilityRole="button" onPress={onRetry} style={styles.retry}>
          <Text style={styles.text}>{tx('加载失败，点击重试')}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { height: 48, alignItems: 'center', justifyContent: 'center' },
  retry: { height: 48, paddingHorizontal: 20, justifyContent: 'center' },
  text: { fontSize: 13, color: '#999' },
});
