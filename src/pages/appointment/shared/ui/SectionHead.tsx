/*
 * Puts a title, marked as a header for screen readers, over an optional text, with an optional
 * count at the right.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { INK, MUTED } from './colors';

interface Props {
  title: string;
  /** Stands below the title. */
  text?: string;
  /** How many there are. */
  count?: string;
}

/** Over the cards of one kind. */
export const SectionHead = ({ title, text, count }: Props) => (
  <View style={styles.head}>
    <View style={styles.texts}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {Boolean(text) && <Text style={styles.text}>{text}</Text>}
    </View>
    {Boolean(count) && <Text style={styles.text}>{count}</Text>}
  </View>
);

/**
 * flex-end sets the count level with the lowest line on the left: the text where there is one,
 * otherwise the title.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, marginTop: 8 },
  texts: { flex: 1, gap: 2 },
  title: { color: INK, fontSize: 18, lineHeight: 25, fontWeight: '700' },
  text: { color: MUTED, fontSize: 13, lineHeight: 18 },
});
