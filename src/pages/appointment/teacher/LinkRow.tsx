/*
 * Draws a pressable row with something in front, two texts one above the other and a chevron at
 * its end. Layout and press are left to RowCard, so only the texts are styled here.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Text } from '@/components/Text';
import { FAINT, INK, MUTED } from '../shared/ui/colors';
import { RowCard } from '../shared/ui/RowCard';

interface Props {
  /** Stands before the texts. */
  lead: ReactNode;
  title: string;
  text: string;
  onPress: () => void;
}

/**
 * Both texts are held to one line and cut where they are too long, so a long name doesn't make its
 * row taller.
 */
export const LinkRow = ({ lead, title, text, onPress }: Props) => (
  <RowCard lead={lead} end={<LucideIcon name="chevron-right" size={18} color={FAINT} />} onPress={onPress}>
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </RowCard>
);

const styles = StyleSheet.create({
  title: { color: INK, fontSize: 15, lineHeight: 21, fontWeight: '600' },
  text: { color: MUTED, fontSize: 13, lineHeight: 18 },
});
