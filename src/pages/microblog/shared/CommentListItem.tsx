/*
 * Draws a comment with the replies that came along with it, and a link to the rest when there are
 * more. `RemarkRow` receives the acts for the comment itself, while `useRemarkActs` turns the same
 * acts into handlers for each reply.
 */
import { StyleSheet, View } from 'react-native';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import type { NoteComment } from '@/services/noteComments';
import { lookStyles } from '@/theme/look';
import { listOf } from '@/utils/listOf';
import { RemarkRow } from './RemarkRow';
import { RemarkView } from './RemarkView';
import { answeredIn } from './remarks';
import { type RemarkActs, useRemarkActs } from './useRemarkActs';

interface Props {
  comment: NoteComment;
  /** A message has led to it. */
  pointed: boolean;
  acts: RemarkActs;
  onOpenFloor: (comment: NoteComment) => void;
}

/**
 * Decides about the link alone and cuts nothing off: `comment.reply` is drawn as it came. A
 * `reply_num` of 3 gives no link, 4 gives 查看4条回复.
 */
const REPLIES_SHOWN = 3;

/** A comment with its first replies. */
export function CommentListItem({ comment, pointed, acts, onOpenFloor }: Props) {
  const styles = useStyles();
  // The hook runs once per comment; what it returns is a plain function, which may be called
  // inside the `map` below.
  const actsOn = useRemarkActs(acts);
  // Everything after this relies on an array, for `length` and for `map`.
  const replies = listOf(comment.reply);
  return (
    <RemarkRow remark={comment} pointed={pointed} acts={acts}>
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
    </RemarkRow>
  );
}

const fixed = StyleSheet.create({
  replies: { gap: 12, marginTop: 10 },
  more: { alignSelf: 'flex-start', minHeight: 36, justifyContent: 'center', marginBottom: -10 },
});

const useStyles = lookStyles(look => ({
  moreText: { color: look.link, fontSize: 13 },
}));
