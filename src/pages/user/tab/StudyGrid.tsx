/*
 * Puts two equal cards side by side, one for the total and one for the week. `StudyGrid` passes
 * each amount on to `Figure`, which draws icon, title and number with the unit for minutes.
 * Nothing is added up or converted on the way.
 */
import { StyleSheet, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { cardBackgroundColor } from '@/config/config';

/**
 * A text is shown just as it comes, so "90" and 90 look alike.
 */
type Minutes = number | string | undefined;

/** How long the member has studied in all, and in this week. */
export const StudyGrid = ({ all, week }: { all: Minutes; week: Minutes }) => (
  <View style={styles.grid}>
    <Figure icon="trending-up" title="累计学习" minutes={all} />
    <Figure icon="clock" title="本周学习" minutes={week} />
  </View>
);

/**
 * The default stands in for `undefined` only, so a missing amount reads 0. As a constant it may
 * stand below `StudyGrid`, which reaches for it only when rendering.
 */
const Figure = ({ icon, title, minutes = 0 }: { icon: IconName; title: string; minutes: Minutes }) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <View style={styles.icon}>
        <LucideIcon name={icon} size={16} color="#E8D5A5" />
      </View>
      <Text numberOfLines={1} style={styles.small}>
        {title}
      </Text>
    </View>
    <View style={styles.amount}>
      <Text numberOfLines={1} adjustsFontSizeToFit minimumFontScale={0.78} style={styles.number}>
        {minutes}
      </Text>
      <Text style={styles.small}>分钟</Text>
    </View>
  </View>
);

/**
 * Both cards have `flex: 1` and so share the width left by the gap. `tabular-nums` gives all
 * digits one width, so the number doesn't shift when its digits change.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', gap: 12 },
  card: {
    flex: 1,
    gap: 10,
    padding: 14,
    borderRadius: 16,
    backgroundColor: cardBackgroundColor,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  icon: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 9,
    backgroundColor: 'rgba(232,213,165,0.12)',
  },
  amount: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  number: {
    flexShrink: 1,
    color: colors.white,
    fontSize: 22,
    fontWeight: '600',
    fontVariant: ['tabular-nums'],
  },
  small: { color: 'rgba(255,255,255,0.6)', fontSize: 12 },
});
