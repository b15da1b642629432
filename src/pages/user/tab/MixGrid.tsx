/*
 * Lays entries out in wrapping columns and guards them with one shared lock. A tap on any entry
 * goes through `press`, which sets the lock before it runs that entry's handler; a timer lifts it
 * again.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { cardBackgroundColor } from '@/config/config';

interface MixGridProps {
  data: { icon: ReactNode; title: string; onPress: () => void }[];
  /**
   * Sets the width of an item, 50% for 2, and which items get a line below: with 4 entries in 2
   * columns those at index 0 and 1.
   */
  columnNum?: number;
}

/**
 * In milliseconds, counted from the tap that was let through. Taps within that time are dropped
 * and do not prolong it.
 */
const LOCKED_FOR = 1500;

/** A grid of entries. After a tap all of them rest for a moment, so that a second one opens nothing more. */
export function MixGrid({ data, columnNum = 2 }: MixGridProps) {
  // Holds the running timer, and being set is what locks. A ref changes at once and without a new
  // render, so a second tap sees it even before React draws again.
  const lock = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(lock.current), []);
  const press = (open: () => void) => {
    if (lock.current) return;
    lock.current = setTimeout(() => {
      lock.current = undefined;
    }, LOCKED_FOR);
    open();
  };
  return (
    <View style={styles.grid}>
      {data.map(({ icon, title, onPress }, index) => (
        <Press
          key={title}
          onPress={() => press(onPress)}
          style={[
            styles.item,
            { width: `${100 / columnNum}%` },
            index < data.length - columnNum && styles.divided,
          ]}
        >
          <View style={styles.icon}>{icon}</View>
          <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.86} style={styles.title}>
            {title}
          </Text>
        </Press>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', borderRadius: 16, backgroundColor: cardBackgroundColor },
  item: { alignItems: 'center', gap: 10, paddingVertical: 18, paddingHorizontal: 6 },
  divided: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: 'rgba(255,255,255,0.1)' },
  icon: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 14,
    backgroundColor: colors.nightField,
  },
  title: { color: colors.white, fontSize: 14 },
});
