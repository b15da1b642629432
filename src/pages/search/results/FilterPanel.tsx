/*
 * Provides the sheet that drops down over the goods, and the rows that fill it. FilterPanel
 * handles closing and the opening animation around whatever children it gets. FilterChoice draws
 * one row for either a single or a multiple choice, and SortChoices uses it for the single kind.
 * None of them stores a choice; each press goes to a callback.
 */
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withDelay, withTiming } from 'react-native-reanimated';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useBackButton } from '@/components/useBackButton';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { type Filters, sorts } from './filters';

/** Lies over the goods below the bar; a press beside it closes it. */
export function FilterPanel({ onClose, children }: { onClose: () => void; children: ReactNode }) {
  // The back button gets the same handler as a press on the shade, so both ways of leaving end
  // alike.
  useBackButton(true, onClose);
  const { height } = useWindowDimensions();
  // Of a low window it takes half, which holds all sorts.
  const most = Math.max(height - 300, height / 2);
  // Both values start at 0 and run to 1 once after mounting. The fade takes 400 ms; the growth
  // waits 200 ms and then takes 300, so the panel is fully open after 500 ms.
  const shown = useSharedValue(0);
  const grown = useSharedValue(0);
  useEffect(() => {
    shown.set(withTiming(1, { duration: 400 }));
    grown.set(withDelay(200, withTiming(1, { duration: 300 })));
  }, [shown, grown]);
  const fade = useAnimatedStyle(() => ({ opacity: shown.get() }));
  // Animates the greatest height, not the height itself, so short content keeps its own size. In a
  // window 800 high the limit is max(500, 400) = 500; at 500 it is max(200, 250) = 250. The
  // panel's hidden overflow cuts off what does not fit yet.
  const grow = useAnimatedStyle(() => ({ maxHeight: grown.get() * most }));
  return (
    <Animated.View style={[StyleSheet.absoluteFill, fade]}>
      <Press
        accessibilityLabel={tx('关闭')}
        onPress={onClose}
        style={[StyleSheet.absoluteFill, styles.shade]}
        pressedStyle={null}
      />
      <Animated.View style={[styles.panel, grow]}>{children}</Animated.View>
    </Animated.View>
  );
}

interface ChoiceProps {
  title: string;
  chosen: boolean;
  /** Several can be chosen. */
  many?: boolean;
  onPress: () => void;
}

/**
 * A multiple choice shows its box whether ticked or not, while a single choice shows a check mark
 * only on the chosen row. The accessibility role follows the same flag.
 */
export function FilterChoice({ title, chosen, many = false, onPress }: ChoiceProps) {
  const box = chosen ? 'checkbox-marked' : 'checkbox-blank-outline';
  return (
    <Press
      accessibilityRole={many ? 'checkbox' : 'radio'}
      aria-checked={chosen}
      onPress={onPress}
      style={styles.choice}
    >
      <Text numberOfLines={1} style={[styles.title, chosen && styles.chosen]}>
        {title}
      </Text>
      {(chosen || many) && (
        <LucideIcon name={many ? box : 'check'} size={20} color={chosen ? colors.brand : colors.off} />
      )}
    </Press>
  );
}

interface SortProps {
  sort: Filters['sort'];
  onChoose: (sort: Filters['sort']) => void;
}

/**
 * The sort can be 0 or null for no order, but the list knows only null, so 0 is turned into null
 * before comparing. A sort set from the bar, such as 3, matches no row here, and none is marked.
 */
export const SortChoices = ({ sort, onChoose }: SortProps) =>
  sorts.map(({ title, id }) => (
    <FilterChoice key={title} title={title} chosen={id === (sort || null)} onPress={() => onChoose(id)} />
  ));

const styles = StyleSheet.create({
  shade: { backgroundColor: 'rgba(0,0,0,0.3)' },
  panel: {
    borderBottomLeftRadius: 14,
    borderBottomRightRadius: 14,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  choice: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginHorizontal: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
  },
  title: { flex: 1, color: colors.text, fontSize: 15 },
  chosen: { color: colors.brand },
});
