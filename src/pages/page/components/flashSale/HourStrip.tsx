/*
 * Shows the hours of a flash sale as tabs that scroll sideways, each with its state at the present
 * time. The parent holds the choice: a tap scrolls the strip and reports the hour, and the
 * highlight moves once the parent changes chosen. Until then the tab named by waitingFor shows a
 * spinner.
 */
import { type ComponentRef, useRef } from 'react';
import { ActivityIndicator, ScrollView } from 'react-native';
import { Press } from '@/components/Press';
import { useFirstTap } from '@/components/slip';
import { Text } from '@/components/Text';
import { useTime } from '@/components/useTime';
import { colors } from '@/config/colors';
import { lookStyles } from '@/theme/look';
import { twoDigits } from '@/utils/twoDigits';
import { hourOf, hourState } from './hours';

interface Props {
  hours: number[];
  chosen: number | undefined;
  /** Its goods are on their way. */
  waitingFor: number | undefined;
  onChoose: (hour: number) => void;
}

const TAB = 76;

export function HourStrip({ hours, chosen, waitingFor, onChoose }: Props) {
  const styles = useStyles();
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  const now = useTime(hourOf);
  // Leaves two tabs visible before the given one: place 5 scrolls to (5 - 2) * 76 = 228. Places 0
  // to 2 stay at the start, and so does -1, which indexOf gives for an hour not in the list. This
  // relies on tabs being exactly TAB wide with no gap between them.
  const show = (place: number, animated = true) =>
    strip.current?.scrollTo({ x: Math.max(0, place - 2) * TAB, animated });
  const choose = useFirstTap((hour: number) => {
    show(hours.indexOf(hour));
    // Tapping the chosen hour again is ignored, except while another is loading. With 10 chosen
    // and 12 on its way, a tap on 10 still reaches the parent.
    if (hour !== chosen || waitingFor !== undefined) onChoose(hour);
  });
  // The first scroll waits for the layout and is not animated, so the strip appears at the chosen
  // hour.
  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      onLayout={() => show(hours.indexOf(chosen ?? -1), false)}
      contentContainerStyle={styles.strip}
    >
      {hours.map((hour, place) => {
        const isChosen = hour === chosen;
        return (
          <Press
            key={place}
            accessibilityRole="tab"
            aria-selected={isChosen}
            onPress={() => choose(hour)}
            style={[styles.tab, isChosen && styles.chosen]}
          >
            <Text style={[styles.hour, isChosen && styles.onChosen]}>{`${twoDigits(hour)}:00`}</Text>
            {hour === waitingFor ? (
              <ActivityIndicator size="small" style={styles.waiting} />
            ) : (
              <Text style={[styles.state, isChosen && styles.onChosen]}>{hourState(hour, now)}</Text>
            )}
          </Press>
        );
      })}
    </ScrollView>
  );
}

/**
 * The spinner is as high as the state's line, 16, so the hour above it does not jump when one
 * replaces the other.
 */
const useStyles = lookStyles(look => ({
  strip: { paddingHorizontal: 15, paddingTop: 10 },
  tab: { width: TAB, height: 52, alignItems: 'center', justifyContent: 'center', gap: 2, borderRadius: 10 },
  chosen: { backgroundColor: '#DE1D22' },
  hour: { color: look.ink, fontSize: 16, fontWeight: '600' },
  state: { color: look.muted, fontSize: 12, lineHeight: 16 },
  onChosen: { color: colors.white },
  waiting: { height: 16, transform: [{ scale: 0.7 }] },
}));
