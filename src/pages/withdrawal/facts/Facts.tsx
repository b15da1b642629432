/*
 * Draws name and value pairs as rows with a line between them. Entries that are `false` are
 * dropped before the rows are counted, so the first row shown has no line above it even if the
 * first entry is left out.
 */
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

/**
 * Titles serve as keys and must differ within a block.
 */
interface Props {
  /** `false` where there is none. */
  facts: ([title: string, value: string] | false)[];
  /** The values stand out. */
  strong?: boolean;
}

/** A block of rows, each a name and its value. */
export const Facts = ({ facts, strong = false }: Props) => (
  <View style={styles.block}>
    {facts
      .filter(fact => fact !== false)
      .map(([title, value], index) => (
        <View key={title} style={[styles.row, index > 0 && styles.divided]}>
          <Text style={styles.title}>{title}</Text>
          <Text selectable style={[styles.value, strong && styles.strong]}>
            {value}
          </Text>
        </View>
      ))}
  </View>
);

/**
 * `strong` is laid over `value` and replaces its colour and size, while the alignment to the right
 * stays.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: 16, backgroundColor: colors.white },
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', gap: 24, paddingVertical: 12 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: colors.line },
  title: { color: colors.text, fontSize: 15 },
  value: { flex: 1, color: colors.second, fontSize: 14, lineHeight: 20, textAlign: 'right' },
  strong: { color: colors.text, fontSize: 17, fontWeight: '600' },
});
