/*
 * Holds what blocks of titled links share: the record, its background and its title. The title
 * takes its colour from the entry, or else from the look that goes with the background.
 */
import { Text } from '@/components/Text';
import { colors, looks } from '@/config/colors';
import type { PageLink } from '@/services/pageRecords';
import { useLook } from '@/theme/look';

/** A titled link with an icon. */
export interface EntryRecord {
  img?: { url?: string };
  title?: string;
  link?: PageLink;
  background_color?: string;
  backgroundColor?: string;
  font_color?: string;
  fontColor?: string;
}

/**
 * Either spelling may be set; background_color goes first if both are.
 */
export const groundOf = ({ background_color, backgroundColor }: EntryRecord) =>
  background_color ?? backgroundColor;

export function EntryTitle({ entry }: { entry: EntryRecord }) {
  const look = useLook(groundOf(entry));
  // Compared by identity with the dark look, whose body colour is used on it.
  const color = look === looks.dark ? look.body : colors.second;
  return (
    <Text
      numberOfLines={2}
      style={{ textAlign: 'center', fontSize: 14, color: entry.font_color ?? entry.fontColor ?? color }}
    >
      {entry.title ?? ''}
    </Text>
  );
}
