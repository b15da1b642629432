import { Text } from '@/components/Text';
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

export const groundOf = ({ background_color, backgroundColor }: EntryRecord) =>
  background_color ?? backgroundColor;

export function EntryTitle({ entry }: { entry: EntryRecord }) {
  const { body } = useLook(groundOf(entry));
  return (
    <Text numberOfLines={1} style={{ fontSize: 14, color: entry.font_color ?? entry.fontColor ?? body }}>
      {entry.title ?? ''}
    </Text>
  );
}
