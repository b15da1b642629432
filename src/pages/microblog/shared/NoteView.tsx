/*
 * Draws a note in full with its author, photos, goods, text and marks, and below it the heading of
 * the comments. Likes and collections are written from here: useMark checks the login, sends the
 * request and calls onChange on success, which is where the parent reads the note again. Nothing
 * is changed locally, so the marks show what the last note passed in says. The heading reports its
 * position, so that the parent knows where the comments begin.
 */
import { StyleSheet, View } from 'react-native';
import { PublicAvatar } from '@/components/image/PublicAvatar';
import { Text } from '@/components/Text';
import { useColumnWidth } from '@/components/useColumnWidth';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useTime } from '@/components/useTime';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { MicroblogNote } from '@/services/notes';
import { lookStyles } from '@/theme/look';
import { type ApiResponse, reasonOf, succeeded } from '@/utils/apiResponse';
import { Time } from '@/utils/time';
import { toasts } from '@/utils/toasts';
import { FoldedText } from './FoldedText';
import { type NoteKind, noteFamilies } from './families';
import { NoteAct } from './NoteAct';
import { NoteGoods } from './NoteGoods';
import { NotePhotos } from './NotePhotos';

interface Props {
  kind: NoteKind;
  note: MicroblogNote;
  /** The member has liked or collected it. */
  onChange: () => void;
  onComment: () => void;
  /** Tells how far below the top the comments begin. */
  onCommentsAt: (y: number) => void;
}

/**
 * Serves as the note's side padding and as the inset for the width of photos and goods; the two
 * have to agree or the photos miss the edge.
 */
const PADDING = 20;

/** The whole note, above the comments on it. */
export function NoteView({ kind, note, onChange, onComment, onCommentsAt }: Props) {
  const styles = useStyles();
  const width = useColumnWidth(1, PADDING);
  // The kind picks the set of requests, so the same view serves each family of notes.
  const { notes } = noteFamilies[kind];
  const { id, user, images, goods, content, create_time, comment_number } = note;
  const { is_favorit, favorit_number, is_collect, collect_number } = note;

  const age = useTime(now => Time.getDateDiff(create_time, now));

  // The request is chosen from the note at hand: with is_favorit set a tap takes the like back,
  // otherwise it sets one. Collecting works the same way.
  const like = useMark(() => notes[is_favorit ? 'cancelFavorit' : 'favorit']({ id }), onChange);
  const collect = useMark(() => notes[is_collect ? 'cancelCollect' : 'collect']({ id }), onChange);
  // The y of onLayout counts from the parent, so the heading has to stay a direct child of this
  // outer View; it then equals the height of the block above.
  return (
    <View>
      <View style={fixed.note}>
        <View style={fixed.author}>
          <PublicAvatar avatar={user?.avatar} size={40} />
          <Text numberOfLines={1} style={styles.name}>
            {written(user?.nickname)}
          </Text>
        </View>
        <NotePhotos images={images} width={width} />
        <NoteGoods goods={goods} width={width} />
        <FoldedText text={content ?? ''} />
        <View style={fixed.foot}>
          <Text style={styles.time}>{`发布于：${age ?? ''}`}</Text>
          <View style={fixed.marks}>
            <NoteAct
              icon="heart"
              name="点赞"
              count={favorit_number}
              marked={Boolean(is_favorit)}
              onPress={like}
            />
            <NoteAct icon="message1" name="评论" count={comment_number} onPress={onComment} />
            <NoteAct
              icon="star"
              name="收藏"
              count={collect_number}
              marked={Boolean(is_collect)}
              markColor={colors.gold}
              onPress={collect}
            />
          </View>
        </View>
      </View>
      <View onLayout={event => onCommentsAt(event.nativeEvent.layout.y)} style={styles.heading}>
        <Text accessibilityRole="header" style={styles.headingText}>{`全部评论 ( ${comment_number} )`}</Text>
      </View>
    </View>
  );
}

/** A mark that the member sets or takes back; the note is read again once it has been taken. */
function useMark(write: () => Promise<ApiResponse>, onChange: () => void) {
  const ensureLogin = useEnsureLogin();
  const [mark] = useWrite(async () => {
    // Nothing is sent unless this passes, and onChange is not called either.
    if (!ensureLogin()) return;
    const reply = await write();
    // A reply without success leaves the note as it is and shows the reason.
    if (succeeded(reply)) onChange();
    else toasts.fail(reasonOf(reply));
  });
  return () => void mark();
}

const fixed = StyleSheet.create({
  note: { gap: 14, padding: PADDING, paddingTop: 8, paddingBottom: 8 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  marks: { flexDirection: 'row', gap: 18 },
});

const useStyles = lookStyles(look => ({
  name: { flex: 1, color: look.ink, fontSize: 16, fontWeight: '600' },
  time: { flexShrink: 1, color: look.muted, fontSize: 12 },
  heading: {
    paddingHorizontal: PADDING,
    paddingTop: 18,
    paddingBottom: 6,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: look.line,
  },
  headingText: { color: look.ink, fontSize: 16, fontWeight: '600' },
}));
