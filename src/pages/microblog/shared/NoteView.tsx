import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { PublicAvatar } from '@/components/theme/PublicAvatar';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useWrite } from '@/components/useWrite';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import type { MicroblogNote } from '@/services/notes';
import { lookStyles, useLook } from '@/theme/look';
import { windowWidth } from '@/theme/styles';
import { type ApiResponse, reasonOf, succeeded } from '@/utils/apiResponse';
import { Time } from '@/utils/time';
import { toasts } from '@/utils/toasts';
import { FoldedText } from './FoldedText';
import { type NoteKind, noteFamilies } from './families';
import { LikeMark } from './LikeMark';
import { NoteGoods } from './NoteGoods';
import { NotePhotos } from './NotePhotos';

interface Props {
  kind: NoteKind;
  note: MicroblogNote;
  commentCount: number;
  /** The member has liked or collected it. */
  onChange: () => void;
  onComment: () => void;
  /** Tells how far below the top the comments begin. */
  onCommentsAt: (y: number) => void;
}

const PADDING = 20;
const INNER = windowWidth - 2 * PADDING;

/** The whole note, above the comments on it. */
export function NoteView({ kind, note, commentCount, onChange, onComment, onCommentsAt }: Props) {
  const styles = useStyles();
  const { muted } = useLook();
  const { notes } = noteFamilies[kind];
  const { id, user, images, goods, content, create_time, comment_number } = note;
  const { is_favorit, favorit_number, is_collect, collect_number } = note;

  const like = useMark(() => notes[is_favorit ? 'cancelFavorit' : 'favorit']({ id }), onChange);
  const collect = useMark(() => notes[is_collect ? 'cancelCollect' : 'collect']({ id }), onChange);
  return (
    <View>
      <View style={fixed.note}>
        <View style={fixed.author}>
          <PublicAvatar avatar={user?.avatar} size={40} />
          <Text numberOfLines={1} style={styles.name}>
            {user?.nickname ?? ''}
          </Text>
        </View>
        <NotePhotos images={images} width={INNER} />
        <NoteGoods goods={goods} width={INNER} />
        <FoldedText text={content ?? ''} />
        <View style={fixed.foot}>
          <Text style={styles.time}>{`发布于：${Time.getDateDiff(create_time) ?? ''}`}</Text>
          <View style={fixed.marks}>
            <LikeMark liked={is_favorit} count={favorit_number} onPress={like} />
            <Press
              accessibilityLabel={`${tx('评论')} ${comment_number || 0}`}
              onPress={onComment}
              style={fixed.mark}
            >
              <LucideIcon name="message1" size={18} color={muted} />
              <Text style={{ color: muted, fontSize: 13 }}>{String(comment_number || '')}</Text>
            </Press>
            <Press
              repeats
              accessibilityLabel={`${tx('收藏')} ${Number(collect_number) || 0}`}
              aria-pressed={Boolean(is_collect)}
              onPress={collect}
              style={fixed.mark}
            >
              <LucideIcon
                name="star"
                size={18}
                color={is_collect ? colors.gold : muted}
                fill={is_collect ? colors.gold : 'none'}
              />
              <Text style={{ color: muted, fontSize: 13 }}>{String(Number(collect_number) || '')}</Text>
            </Press>
          </View>
        </View>
      </View>
      <View onLayout={event => onCommentsAt(event.nativeEvent.layout.y)} style={styles.heading}>
        <Text accessibilityRole="header" style={styles.headingText}>{`全部评论 (${commentCount})`}</Text>
      </View>
    </View>
  );
}

/** A mark that the member sets or takes back; the note is read again once it has been taken. */
function useMark(write: () => Promise<ApiResponse>, onChange: () => void) {
  const ensureLogin = useEnsureLogin();
  const [mark] = useWrite(async () => {
    if (!ensureLogin()) return;
    const reply = await write();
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
  mark: { flexDirection: 'row', alignItems: 'center', gap: 5, minHeight: 44 },
});

const useStyles = lookStyles(look => ({
  name: { flex: 1, color: look.ink, fontSize: 16, fontWeight: '600' },
  time: { flexShrink: 1, color: look.faint, fontSize: 12 },
  heading: {
    paddingHorizontal: PADDING,
    paddingTop: 18,
    paddingBottom: 6,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: look.line,
  },
  headingText: { color: look.ink, fontSize: 16, fontWeight: '600' },
}));
