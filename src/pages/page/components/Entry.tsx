import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { PageLink } from '@/services/pageRecords';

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

export const EntryTitle = ({ entry }: { entry: EntryRecord }) => (
  <Text
    numberOfLines={1}
    style={{ fontSize: 14, color: entry.font_color ?? entry.fontColor ?? colors.second }}
  >
    {entry.title ?? ''}
  </Text>
);
