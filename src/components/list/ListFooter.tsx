import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

interface ListFooterProps {
  loading: boolean;
  /** Says that the next page has failed. */
  failed?: string | false;
  /** Says that there are more. */
  more?: string | false;
  /** Says that these are all. */
  end?: string | false;
  /** A press asks for what scrolling on would bring, and for a failed page again. */
  onMore: () => void;
}

/** Stands below the rows of a list. Its height never changes: the view would take that for a new end. */
export function ListFooter({ loading, failed, more, end, onMore }: ListFooterProps) {
  const text = loading ? '加载中' : failed || more || end;
  const line = (
    <>
      {loading && <ActivityIndicator size="small" color={colors.faint} />}
      {text && <Text style={styles.text}>{text}</Text>}
    </>
  );
  if (loading || !(failed || more)) return <View style={styles.footer}>{line}</View>;
  return (
    <Press onPress={onMore} style={styles.footer}>
      {line}
    </Press>
  );
}

const styles = StyleSheet.create({
  footer: { height: 64, flexDirection: 'row', gap: 8, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 13, color: colors.faint },
});
