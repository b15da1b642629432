/*
 * Lists the member's own plain notes with their age and review state. `FlatListCom` reads `myBlog`
 * page by page or anew, and `drawNote` hands each row to `OwnNote`, where the hooks for time,
 * width and navigation can live. The cards name no author, as all of them are the member's.
 */
import { StyleSheet } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useColumnWidth } from '@/components/useColumnWidth';
import { useTime } from '@/components/useTime';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import emptyPicture from '@/images/fetchStatus/note_empty.png';
import { type MicroblogNote, microblogService } from '@/services/notes';
import { lookStyles } from '@/theme/look';
import { Time } from '@/utils/time';
import { NoteGoods } from '../shared/NoteGoods';
import { NotePhotos } from '../shared/NotePhotos';

/** The member's own plain notes, also those that nobody else can see yet. */
export const OwnNotes = () => (
  <FlatListCom
    onReturn
    service={microblogService.myBlog}
    renderItem={drawNote}
    emptyProps={{ source: emptyPicture, desc: '暂无相关笔记' }}
    contentContainerStyle={fixed.list}
  />
);

/**
 * A component of its own for each row is needed because `OwnNote` calls hooks, which a bare render
 * function may not do.
 */
const drawNote = ({ item }: { item: MicroblogNote }) => <OwnNote note={item} />;

/**
 * `NoteRow` holds the same labels in a table of its own, so a new state has to be entered in both.
 */
const REVIEWS: Record<number, string> = { 0: '待审核', 2: '未通过审核' };

function OwnNote({ note }: { note: MicroblogNote }) {
  const styles = useStyles();
  const width = useColumnWidth(1, 32);
  const navigation = useAppNavigation();
  // Without a `state` the note counts as 1 and gets no label; a state of 0 is kept, since the
  // default replaces undefined alone, and reads 待审核.
  const { id, create_time, state = 1, tags, content, images, goods } = note;
  const age = useTime(now => Time.getDateDiff(create_time, now));
  const review = REVIEWS[state];
  // The first tag goes in front of the text, and within its limit of five lines.
  const tag = tags?.[0];
  return (
    <Press
      accessibilityRole="link"
      onPress={() => navigation.push('microblog/comment/list', { id })}
      style={styles.card}
    >
      <Text style={styles.time}>
        {age ?? ''}
        {review !== undefined && <Text style={styles.review}>{` - ${tx(review)}`}</Text>}
      </Text>
      <Text numberOfLines={5} style={styles.text}>
        {tag && <Text style={styles.tag}>{`#${written(tag.title)} `}</Text>}
        {content}
      </Text>
      <NotePhotos still images={images} width={width} />
      <NoteGoods goods={goods} width={width} />
    </Press>
  );
}

const fixed = StyleSheet.create({ list: { paddingTop: 12 } });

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
