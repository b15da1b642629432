/*
 * Draws a sideways-scrolling row of tabs and keeps the chosen one in view. Each chip reports its x
 * position on layout; the position is kept in a ref, and the row scrolls by it when the choice
 * changes. The parent owns the choice: a press reaches onChoose by way of useFirstTap, and the
 * look changes once `current` does.
 */
import { type ComponentRef, useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import { lookStyles } from '@/theme/look';
import { Press } from './Press';
import { useFirstTap } from './slip';
import { Text } from './Text';

interface Props<Key extends string | number> {
  choices: readonly { key: Key; title: string }[];
  current: Key;
  onChoose: (key: Key) => void;
  /** They stand on a card or sheet, where chips of its colour would not be seen. */
  onCard?: boolean;
}

/** As much stays in view before the chosen one. */
const BEFORE = 48;

/** A row of choices that scrolls sideways, up to the edges of what it stands in, and to the chosen one. */
export function Chips<Key extends string | number>({
  choices,
  current,
  onChoose,
  onCard = false,
}: Props<Key>) {
  const styles = useStyles();
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const places = useRef(new Map<Key, number>());
  const choose = useFirstTap(onChoose);
  // If the chosen chip has not been measured yet this does nothing, and its onLayout scrolls
  // instead.
  useEffect(() => {
    const place = places.current.get(current);
    // A chip at x 200 scrolls the row to 152; one at 30 gives 0, as the offset must not go
    // negative.
    if (place !== undefined) strip.current?.scrollTo({ x: Math.max(0, place - BEFORE) });
  }, [current]);
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      accessibilityRole="tablist"
      style={styles.strip}
      contentContainerStyle={styles.chips}
    >
      {choices.map(({ key, title }) => {
        const selected = key === current;
        return (
          <Press
            key={key}
            accessibilityRole="tab"
            aria-selected={selected}
            hitSlop={6}
            onPress={() => choose(key)}
            onLayout={({ nativeEvent: { layout } }) => {
              places.current.set(key, layout.x);
              // Jumps without animation, so the row seems to open at the chosen chip.
              if (selected) strip.current?.scrollTo({ x: Math.max(0, layout.x - BEFORE), animated: false });
            }}
            style={[styles.chip, onCard && styles.soft, selected && styles.selected]}
          >
            <Text style={[styles.text, selected && styles.selectedText]}>{title}</Text>
          </Press>
        );
      })}
    </ScrollView>
  );
}

/**
 * The strip's margin of -16 cancels a parent's padding of 16, and the content's own padding puts
 * the first chip back in line.
 */
const useStyles = lookStyles(look => ({
  strip: { flexGrow: 0, marginHorizontal: -16 },
  chips: { gap: 8, paddingHorizontal: 16 },
  chip: {
    minHeight: 36,
    justifyContent: 'center',
    paddingHorizontal: 15,
    borderRadius: 18,
    backgroundColor: look.card,
  },
  soft: { backgroundColor: look.soft },
  selected: { backgroundColor: look.chosen },
  text: { color: look.body, fontSize: 14 },
  selectedText: { color: look.onChosen, fontWeight: '600' },
}));
