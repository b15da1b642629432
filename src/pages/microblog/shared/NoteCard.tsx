/*
 * Draws a note as a card: author, body and a row of acts. Whether onOpen is given decides the
 * form. With it the card shows the beginning of the note, and a tap on that opens it; without it
 * the card shows the folded text, the photos and the goods, and adds blocking and reporting, which
 * go through the login check first. Likes and comments are handed to the parent with the note, and
 * the card keeps no copy of their state.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { PublicAvatar } from '@/components/image/PublicAvatar';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { useColumnWidth } from '@/components/useColumnWidth';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useTime } from '@/components/useTime';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import type { MicroblogNote } from '@/services/notes';
import { lookStyles, useLook } from '@/theme/look';
import { Time } from '@/utils/time';
import { FoldedText } from './FoldedText';
import { MedalChip } from './MedalChip';
import { NoteAct } from './NoteAct';
import { NoteBeginning } from './NoteBeginning';
import { NoteGoods } from './NoteGoods';
import { NotePhotos } from './NotePhotos';
import { askToBlock, askToReport } from './objections';

interface Props {
  note: MicroblogNote;
  /**
   * The card does not change the note itself, so heart and count move only when the parent passes
   * a changed one.
   */
  onLike: (note: MicroblogNote) => void;
  onComment: (note: MicroblogNote) => void;
  /** The member will not see this note, or this author, again. */
  onBlocked?: () => void;
  /** In a feed: it shows only the beginning of the note, and opens it by a tap on its text or photos. */
  onOpen?: () => void;
}

/**
 * This and PADDING go both into the card's style and into the width reckoned for photos and goods,
 * so a change here keeps the two in step.
 */
const MARGIN = 16;
const PADDING = 16;

/** A note in a list, with what the member can do about it. */
export function NoteCard({ note, onLike, onComment, onBlocked, onOpen }: Props) {
  const styles = useStyles();
  const width = useColumnWidth(1, MARGIN + PADDING);
  const { faint } = useLook();
  const navigation = useAppNavigation();
  const ensureLogin = useEnsureLogin();
  // Without a heat number the 0 fails the test below and only the age stands there. Empty parts
  // are filtered out before joining, so no dot is left over; with 5 the line reads the age, a dot
  // and 热度 5.
  const { user, user_medal, content, images, goods, create_time, heat_number = 0 } = note;
  const { comment_number, is_favorit, favorit_number } = note;
  const age = useTime(now => Time.getDateDiff(create_time, now));
  return (
    <View style={styles.card}>
      <View style={fixed.row}>
        <PublicAvatar avatar={user?.avatar} size={40} />
        <View style={fixed.author}>
          <View style={fixed.row}>
            <Text numberOfLines={1} style={styles.name}>
              {written(user?.nickname)}
            </Text>
            {user_medal?.title !== undefined && (
              <MedalChip {...user_medal} onPress={() => navigation.navigate('checkin/medals')} />
            )}
          </View>
          <Text style={styles.time}>
            {[age, heat_number > 0 && `热度 ${heat_number}`].filter(Boolean).join(' · ')}
          </Text>
        </View>
        {!onOpen && (
          <Press
            accessibilityLabel={tx('屏蔽')}
            onPress={() => ensureLogin() && askToBlock(note, onBlocked)}
            style={fixed.close}
          >
            <LucideIcon name="close" size={16} color={faint} />
          </Press>
        )}
      </View>
      {onOpen ? (
        <NoteBeginning text={content ?? ''} images={images} width={width} onPress={onOpen} />
      ) : (
        <>
          <FoldedText text={content ?? ''} />
          <NotePhotos images={images} width={width} />
          <NoteGoods goods={goods} width={width} />
        </>
      )}
      <View style={fixed.acts}>
        <NoteAct named icon="message1" name="评论" count={comment_number} onPress={() => onComment(note)} />
        <NoteAct
          named
          icon="heart"
          name="点赞"
          count={favorit_number}
          marked={Boolean(is_favorit)}
          onPress={() => onLike(note)}
        />
        {!onOpen && (
          <NoteAct named icon="Safety" name="举报" onPress={() => ensureLogin() && askToReport(note)} />
        )}
      </View>
    </View>
  );
}

/**
 * The close box is 32 wide around an icon of 16, so 8 is empty on each side; the right margin of
 * -8 brings the icon level with the card's padding. The acts are at least 44 high, and margins of
 * -8 above and below let them take as little as 28 of the card's height.
 */
const fixed = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  author: { flex: 1, gap: 1 },
  close: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center', marginRight: -8 },
  acts: { flexDirection: 'row', justifyContent: 'space-between', marginVertical: -8 },
});

const useStyles = lookStyles(look => ({
  card: {
    gap: 12,
    marginHorizontal: MARGIN,
    marginBottom: 12,
    padding: PADDING,
    borderRadius: 18,
    backgroundColor: look.card,
  },
  name: { flexShrink: 1, color: look.ink, fontSize: 15, fontWeight: '600' },
  time: { color: look.muted, fontSize: 12, lineHeight: 18 },
}));
