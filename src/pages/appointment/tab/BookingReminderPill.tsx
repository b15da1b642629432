/*
 * Shows a reminder group as a pill that hands the group back when pressed. The group's tone picks
 * the colours and the icon. Without a group there is a spinner while loading, and nothing at all
 * otherwise.
 */
import { memo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { BODY, INK, MUTED } from '../shared/ui/colors';
import type { BookingReminderGroup, ReminderTone } from './reminder';

/**
 * Being a Record over ReminderTone, this must name every tone, so a new one doesn't compile until
 * it has its colours here.
 */
const LOOKS: Record<ReminderTone, { color: string; backgroundColor: string }> = {
  urgent: { color: '#C2410C', backgroundColor: '#FFEDD5' },
  checkin: { color: '#047857', backgroundColor: '#D1FAE5' },
  upcoming: { color: INK, backgroundColor: colors.white },
  waitlist: { color: BODY, backgroundColor: colors.white },
};

interface Props {
  group?: BookingReminderGroup;
  loading?: boolean;
  /**
   * Compared by `memo` like the other props: a new function on each render of the parent draws the
   * pill again.
   */
  onPress: (group: BookingReminderGroup) => void;
}

/** The booking that needs the member next, in the tab's header. */
export const BookingReminderPill = memo(({ group, loading = false, onPress }: Props) => {
  // The group is looked at before `loading`, so a reminder that is there stays in view and can be
  // pressed while the bookings are read again.
  if (!group) {
    if (!loading) return null;
    return (
      <View style={[styles.pill, { backgroundColor: LOOKS.waitlist.backgroundColor }]}>
        <ActivityIndicator size={12} color={MUTED} />
        <Text style={[styles.label, styles.loading]}>读取中</Text>
      </View>
    );
  }
  const { color, backgroundColor } = LOOKS[group.tone];
  return (
    <Press
      hitSlop={{ top: 8, bottom: 8 }}
      onPress={() => onPress(group)}
      style={[styles.pill, { backgroundColor }]}
      pressedStyle={styles.pressed}
    >
      <LucideIcon
        name={group.tone === 'checkin' ? 'check-circle' : 'calendar-days'}
        size={14}
        color={color}
      />
      <Text numberOfLines={1} style={[styles.label, { color }]}>
        {group.label}
      </Text>
    </Press>
  );
});

/**
 * The radius is half the height, which makes the ends round.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    height: 30,
    paddingHorizontal: 9,
    borderRadius: 15,
  },
  pressed: { opacity: 0.7 },
  label: { fontSize: 11, letterSpacing: -0.3, fontWeight: '600' },
  loading: { color: MUTED },
});
