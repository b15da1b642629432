/*
 * Draws a heart and a count as one button and passes taps to the caller. It keeps no state:
 * colour, fill and the accessibility state follow from liked, so the heart changes once the caller
 * passes a new value.
 */
import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { tx } from '@/i18n/tx';
import { useLook } from '@/theme/look';
import { ThemeStyle } from '@/theme/styles';

interface Props {
  liked?: number | boolean;
  /**
   * A count that is 0, missing or not numeric gives way to the invitation, while the label reads
   * it as 0.
   */
  count?: number | string;
  size?: number;
  /** Stands there until somebody likes it. */
  invitation?: string;
  onPress: () => void;
}

/** The heart with how many like it, full when the member does. */
export function LikeMark({ liked, count, size = 18, invitation = '', onPress }: Props) {
  const { muted } = useLook();
  const color = liked ? LIKED : muted;
  return (
    <Press
      repeats
      accessibilityLabel={`${tx('点赞')} ${Number(count) || 0}`}
      accessibilityState={{ selected: Boolean(liked) }}
      aria-pressed={Boolean(liked)}
      onPress={onPress}
      style={styles.mark}
    >
      <LucideIcon name="heart" size={size} color={color} fill={liked ? color : 'none'} />
      <Text style={[styles.count, { color }]}>{Number(count) ? String(count) : invitation}</Text>
    </Press>
  );
}

/**
 * Read when the component renders, after the module has run, so it may stand below it.
 */
const LIKED = ThemeStyle.themeColor;

const styles = StyleSheet.create({
  mark: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 44 },
  count: { fontSize: 13 },
});
