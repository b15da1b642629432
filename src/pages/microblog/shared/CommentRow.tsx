/*
 * Draws a comment with the replies that came along with it, tinted when a message has led to it.
 * Unlike `CommentListItem` it lays out the row itself and gives the comment's handlers straight to
 * `RemarkView`. `useRemarkActs` supplies the handlers for the comment and for its replies alike.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import type { NoteComment } from '@/services/noteComments';
import { lookStyles } from '@/theme/look';
import { listOf } from '@/utils/listOf';
import { RemarkView } from './RemarkView';
import { answeredIn } from './remarks';
import { useRemarkActs } from './useRemarkActs';
import type { TalkActs } from './useTalk';

interface Props {
  comment: NoteComment;
  /** A message has led to it. */
  pointed?: boolean;
  acts: TalkActs;
  onOpenFloor: (comment: NoteComment) => void;
}

/**
 * Compared with the total `reply_num`, not with the number of replies drawn: from 4 on the link
 * appears, at 3 it doesn't.
 */
const REPLIES_SHOWN = 3;

/** A comment with its first replies. */
export function CommentRow({ comment, pointed = false, acts, onOpenFloor }: Props) {
  const styles = useStyles();
  const actsOn = useRemarkActs(acts);
  const replies = listOf(comment.reply);
  // `actsOn` takes a remark and the comment it belongs to. The comment is passed as both, whereas
  // a reply is passed with the comment above it.
  return (
    <View style={[styles.row, pointed && styles.pointed]}>
      <RemarkView remark={comment} {...actsOn(comment, comment)}>
        {replies.length > 0 && (
          <View style={fixed.replies}>
            {replies.map(reply => (
              <RemarkView
                key={reply.id}
                small
                remark={reply}
                answered={answeredIn(comment, reply)}
                {...actsOn(reply, comment)}
              />
            ))}
          </View>
        )}
        {comment.reply_num > REPLIES_SHOWN && (
          <Press accessibilityRole="link" onPress={() => onOpenFloor(comment)} style={fixed.more}>
            <Text style={styles.moreText}>{`查看${comment.reply_num}条回复`}</Text>
          </Press>
        )}
      </RemarkView>
    </View>
  );
}

const fixed = StyleSheet.create({
  replies: { gap: 12, marginTop: 10 },
  more: { alignSelf: 'flex-start', minHeight: 36, justifyContent: 'center', marginBottom: -10 },
});

const useStyles = lookStyles(look => ({
  row: { paddingHorizontal: 20, paddingVertical: 14 },
  moreText: { color: look.link, fontSize: 13 },
  pointed: { backgroundColor: look.pointed },
}));
