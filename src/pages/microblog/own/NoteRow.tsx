/*
 * Draws a note as a card that opens the note when pressed. The kind decides which route is pushed,
 * and the note itself may be incomplete, since everything but its id has a fallback or is left out
 * when missing. Above the text stand the author, if asked for, the note's age and its review
 * state.
 */
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useColumnWidth } from '@/components/useColumnWidth';
import { useTime } from '@/components/useTime';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import type { MicroblogNote } from '@/services/notes';
import { lookStyles } from '@/theme/look';
import { Time } from '@/utils/time';
import { type NoteKind, noteFamilies } from '../shared/families';
import { NoteGoods } from '../shared/NoteGoods';
import { NotePhotos } from '../shared/NotePhotos';

/**
 * States without an entry show no label.
 */
const REVIEWS: Record<number, string> = { 0: '待审核', 2: '未通过审核' };

interface Props {
  kind: NoteKind;
  /**
   * The id is required because the route needs it; the rest is partial, so that rows of other
   * lists fit too.
   */
  note: Partial<MicroblogNote> & Pick<MicroblogNote, 'id'>;
  /** Names its author. */
  signed?: boolean;
}

/** A note as one of those that the member has to do with. */
export function NoteRow({ kind, note, signed = false }: Props) {
  const styles = useStyles();
  const width = useColumnWidth(1, 32);
  const navigation = useAppNavigation();
  // A missing `state` counts as 1, which has no entry in `REVIEWS`: such a note isn't presented as
  // waiting for review.
  const { id, user, create_time = 0, state = 1, tags, content, images, goods } = note;
  const age = useTime(now => Time.getDateDiff(create_time, now));
  const review = REVIEWS[state];
  // Further tags aren't shown.
  const tag = tags?.[0];
  return (
    <Press
      accessibilityRole="link"
      onPress={() => navigation.push(noteFamilies[kind].noteRoute, { id })}
      style={styles.card}
    >
      <Text style={styles.time}>
        {signed && written(`${user?.nickname ?? ''} · `)}
        {age ?? ''}
        {review !== undefined && <Text style={styles.review}>{` - ${tx(review)}`}</Text>}
      </Text>
      <Text numberOfLines={5} style={styles.text}>
        {tag && <Text style={styles.tag}>{`#${written(tag.title)} `}</Text>}
        {content}
      </Text>
      <NotePhotos images={images} width={width} />
      <NoteGoods goods={goods} width={width} />
    </Press>
  );
}

const useStyles = lookStyles(look => ({
  card: {
    gap: 8,
    marginHorizontal: 16,
    marginBottom: 12,
    padding: 16,
    borderRadius: 18,
    backgroundColor: look.card,
  },
  time: { color: look.muted, fontSize: 12 },
  review: { color: look.muted },
  text: { color: look.ink, fontSize: 15, lineHeight: 23 },
  tag: { color: look.link },
}));
