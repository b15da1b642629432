/*
 * Draws the booking filters as a strip of chips that scrolls sideways, with one marked as chosen.
 * It keeps no choice of its own: a press reports the chip's key, and the marking moves only when
 * the parent passes a new current.
 */
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { type BookingFilter, bookingFilters } from './bookingFilters';

interface Props {
  current: BookingFilter;
  onChoose: (filter: BookingFilter) => void;
}

/**
 * The chips follow the order of bookingFilters. A press on the chosen chip is reported as well, so
 * the parent has to expect the same key again.
 */
export const FilterChips = ({ current, onChoose }: Props) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    accessibilityRole="tablist"
    style={styles.strip}
    contentContainerStyle={styles.chips}
  >
    {bookingFilters.map(({ key, text }) => {
      // One comparison drives both the colours and the state announced to screen readers.
      const selected = key === current;
      return (
        <Pressable
          key={key}
          accessibilityRole="tab"
          accessibilityState={{ selected }}
          hitSlop={6}
          onPress={() => onChoose(key)}
          style={({ pressed }) => [styles.chip, selected && styles.selected, pressed && styles.pressed]}
        >
          <Text style={[styles.text, selected && styles.selectedText]}>{text}</Text>
        </Pressable>
      );
    })}
  </ScrollView>
);

/**
 * The strip's margin of -16 and its content's padding of 16 cancel out: the first chip lines up
 * with the parent's content, while scrolled chips run on to the edge. Change the two together.
 */
const styles = StyleSheet.create({
  // Up to the edges of the screen.
  strip: { flexGrow: 0, marginHorizontal: -16 },
  chips: { gap: 8, paddingHorizontal: 16 },
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: '#FFFFFF',
  },
  selected: { backgroundColor: '#111827' },
  pressed: { opacity: 0.7 },
  text: { color: '#374151', fontSize: 14 },
  selectedText: { color: '#FFFFFF', fontWeight: '600' },
});
