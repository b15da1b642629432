/*
 * Draws one pressable row of a track list, with a leading slot, the title and a trailing slot.
 * `active` puts a sound icon in place of the number, and `locked` puts a padlock in place of the
 * length. The row keeps no state and leaves it to the caller what a press does.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { formatSeconds } from '@/utils/formatSeconds';
import { twoDigits } from '@/utils/twoDigits';

interface Props {
  title: string;
  /** From 1. */
  place: number;
  /** Seconds; 0 when it isn't known. */
  duration?: number;
  /** It is the one that plays. */
  active: boolean;
  /** The member may not play it. */
  locked?: boolean;
  onPress: () => void;
}

/**
 * A locked row still calls `onPress`, so the caller has to deal with a track that may not be
 * played. In the title's style array the later entry wins: a row both locked and active gets the
 * playing colour.
 */
export const TrackRow = ({ title, place, duration = 0, active, locked = false, onPress }: Props) => (
  <Press accessibilityLabel={title} aria-selected={active} onPress={onPress} style={styles.row}>
    <View style={styles.place}>
      {active ? (
        <LucideIcon name="sound" size={16} color={colors.playing} />
      ) : (
        <Text style={styles.small}>{twoDigits(place)}</Text>
      )}
    </View>
    <Text numberOfLines={2} style={[styles.title, locked && styles.locked, active && styles.active]}>
      {written(title)}
    </Text>
    {locked ? (
      <LucideIcon name="lock" size={14} color={colors.nightHint} />
    ) : (
      duration > 0 && <Text style={styles.small}>{formatSeconds(duration)}</Text>
    )}
  </Press>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingVertical: 8,
    paddingHorizontal: 20,
  },
  place: { minWidth: 24 },
  small: { color: colors.nightHint, fontSize: 13, fontVariant: ['tabular-nums'] },
  title: { flex: 1, minWidth: 0, color: colors.white, fontSize: 15, lineHeight: 20 },
  locked: { color: colors.nightSecond },
  active: { color: colors.playing, fontWeight: '600' },
});
