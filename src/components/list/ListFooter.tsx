import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

interface ListFooterProps {
  loading: boolean;
  /** Says that the next page has failed; a press asks for it again. */
  failed?: string | false;
  /** Says that these are all. */
  end?: string | false;
  onRetry: () => void;
}

/** Stands below the rows of a list. Its height never changes: the view would take that for a new end. */
export const ListFooter = ({ loading, failed, end, onRetry }: ListFooterProps) => (
  <View style={styles.footer}>
    {loading && <ActivityIndicator size="small" color={colors.faint} />}
    {!loading && failed && (
      <Press onPress={onRetry} style={styles.retry}>
        <Text style={styles.text}>{failed}</Text>
      </Press>
    )}
    {!loading && !failed && end && <Text style={styles.text}>{end}</Text>}
  </View>
);

const styles = StyleSheet.create({
  footer: { height: 64, alignItems: 'center', justifyContent: 'center' },
  retry: { height: 48, paddingHorizontal: 20, justifyContent: 'center' },
  text: { fontSize: 13, color: colors.faint },
});
