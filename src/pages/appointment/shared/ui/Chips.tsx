/*
 * Lays out choices as tabs and hands the key of a pressed one to onChoose. It holds no state: the
 * mark moves only when the caller passes the new key back as current.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { BODY, INK } from './colors';

interface Props<Key extends string> {
  choices: readonly { key: Key; title: string }[];
  current: Key;
  onChoose: (key: Key) => void;
  /** Of the chips that are not chosen. */
  color?: string;
}

/** A row of choices that scrolls sideways, up to the edges of what it stands in. */
export const Chips = <Key extends string>({ choices, current, onChoose, color = '#FFFFFF' }: Props<Key>) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    accessibilityRole="tablist"
    style={styles.strip}
    contentContainerStyle={styles.chips}
  >
    {choices.map(({ key, title }) => {
      // No chip is marked if current matches none of the keys.
      const selected = key === current;
      return (
        <Press
          key={key}
          accessibilityRole="tab"
          accessibilityState={{ selected }}
          hitSlop={6}
          onPress={() => onChoose(key)}
          style={[styles.chip, { backgroundColor: selected ? INK : color }]}
          pressedStyle={styles.pressed}
        >
          <Text style={[styles.text, selected && styles.selectedText]}>{title}</Text>
        </Press>
      );
    })}
  </ScrollView>
);

/**
 * The margin of -16 cancels a parent's side padding of 16, and the content's own 16 brings the
 * first chip back in line. Without flexGrow 0 the scroller could stretch down a column.
 */
const styles = StyleSheet.create({
  strip: { flexGrow: 0, marginHorizontal: -16 },
  chips: { gap: 8, paddingHorizontal: 16 },
  chip: { minHeight: 36, justifyContent: 'center', paddingHorizontal: 15, borderRadius: 18 },
  pressed: { opacity: 0.7 },
  text: { color: BODY, fontSize: 14 },
  selectedText: { color: '#FFFFFF', fontWeight: '600' },
});
