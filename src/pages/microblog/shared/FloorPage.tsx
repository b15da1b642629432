/*
 * Shows one comment at the head of a list of all its replies, with a bar for writing another. Each
 * page that is read brings the comment, the replies and their total in one answer, so the head and
 * the title are filled from the list's own request. `useTalk` provides the list's ref, the acts on
 * a reply and the state of the bar, and reports back by how much the number of replies has
 * changed. Liking the head goes its own way, through `FloorHead`.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import { useAppNavigation, useParams } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { Text } from '@/components/Text';
import { useAskBeforeLeaving } from '@/components/useAskBeforeLeaving';
import { useEnsureLogin } from '@/components/useEnsureLogin';
import { useWrite } from '@/components/useWrite';
import emptyPicture from '@/images/fetchStatus/note_empty.png';
import type { CommentFloor, NoteReply } from '@/services/noteComments';
import { useStore } from '@/store/hooks';
import { lookStyles } from '@/theme/look';
import { succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { type NoteKind, noteFamilies } from './families';
import { RemarkRow } from './RemarkRow';
import { RemarkView } from './RemarkView';
import { answeredIn, turnLike } from './remarks';
import { SendBar } from './SendBar';
import { useTalk } from './useTalk';
import { withLike } from './withLike';

/** A comment with all the replies to it. */
export function FloorPage({ kind }: { kind: NoteKind }) {
  // Missing ids become 0, and with a `microblog_id` of 0 the send bar stays away.
  const { comment_id = 0, microblog_id = 0, ...rest } = useParams<'album/comment'>();
  const { showOriginal, current_comment_id } = rest;
  const { comments, repliesByFloor } = noteFamilies[kind];
  const login = useStore(state => state.user.login);
  const place = { microblog_id, floor_id: comment_id };
  // Kept apart from `floor`, so that sending or removing a reply can change the title without
  // another read.
  const [count, setCount] = useState(0);
  const { list, beginAt, acts, bar } = useTalk<NoteReply>({
    kind,
    noteId: microblog_id,
    floorId: comment_id,
    // Reads a single reply by its id. The note and the comment go along just for families with
    // `repliesByFloor`; otherwise the spread adds nothing.
    readRow: id => comments.subList({ ...(repliesByFloor && place), ids: [id] }),
    // `by` is a difference, not a total: a count of 12 and a change of -1 give 11.
    onChange: by => setCount(now => now + by),
  });
  const [floor, setFloor] = useState<CommentFloor>();
  // Text in the bar that hasn't been sent counts as something to lose.
  useAskBeforeLeaving(bar.text !== '', bar.sending);
  // Stands in as 0 until the first answer has brought the comment.
  const author = floor?.user_id ?? 0;

  const { answer, like, remove } = acts;
  // `cancel` answers undefined, which means that no reply is chosen as the one to answer.
  const drawRow = ({ item }: { item: NoteReply }) => (
    <RemarkRow
      remark={item}
      answered={answeredIn({ user_id: author }, item)}
      pointed={item.id === current_comment_id}
      acts={{ answer, like, remove, cancel: () => answer(undefined) }}
    />
  );
  // The title carries a number when the count isn't 0. The bar needs a login, a loaded comment and
  // a note id, so it can't be used before it's known what is being answered.
  return (
    <ScreenFrame
      dark
      title={count ? `${count}条回复` : '回复'}
      scroll={false}
      footer={login && floor && microblog_id > 0 && <SendBar {...bar} />}
    >
      <FlatListCom
        ref={list}
        service={async (query: { page?: number; rows?: number }) => {
          // Without a reply to point at, `sort_id` is left out altogether instead of being sent as
          // undefined or 0.
          const pointed = current_comment_id ? { sort_id: current_comment_id } : {};
          const reply = await comments.subList({ ...query, ...place, ...pointed });
          // A failed answer leaves the head and the count as they were, so an error on a later
          // page doesn't take away what is already shown. The list gets the answer either way.
          if (succeeded(reply)) {
            setFloor(reply.result);
            setCount(reply.result.total_number);
          }
          return reply;
        }}
        renderItem={drawRow}
        emptyProps={{ source: emptyPicture, desc: '太低调了，一条评论也没有' }}
        ListHeaderComponent={
          floor && (
            <FloorHead
              kind={kind}
              floor={floor}
              onLiked={liked => setFloor(now => now && withLike(now, liked))}
              noteId={showOriginal ? microblog_id : undefined}
              onEndAt={beginAt}
            />
          )
        }
      />
    </ScreenFrame>
  );
}

/**
 * `noteId` is set when the route carries `showOriginal`, as the targets of comment messages do;
 * without it there's no link to the note.
 */
interface HeadProps {
  kind: NoteKind;
  floor: CommentFloor;
  onLiked: (liked: boolean) => void;
  /** Offers the way to the note. */
  noteId?: number;
  /** Tells how far below the top it ends. */
  onEndAt: (y: number) => void;
}

/** The comment to which all below it belongs. */
function FloorHead({ kind, floor, onLiked, noteId, onEndAt }: HeadProps) {
  const styles = useStyles();
  const navigation = useAppNavigation();
  const ensureLogin = useEnsureLogin();
  const { noteRoute } = noteFamilies[kind];
  // The member has to be logged in before anything is sent. The head changes after the server has
  // agreed, so a refused like needs no undoing.
  const [like] = useWrite(async () => {
    if (!ensureLogin()) return;
    const reply = await turnLike(kind, floor);
    // `floor` is still the comment as it was before the write, so its opposite is the new state: a
    // comment that was liked reports false.
    if (succeeded(reply)) onLiked(!floor.is_favorit);
    else toasts.notDone(reply);
  });
  // Measured again at each layout, since the head's height depends on its text: at y 0 with a
  // height of 180 it reports 180. The margin below the head isn't part of that.
  return (
    <View onLayout={({ nativeEvent: { layout } }) => onEndAt(layout.y + layout.height)} style={styles.head}>
      <RemarkView remark={floor} onLike={() => void like()}>
        {noteId !== undefined && (
          <Press
            accessibilityRole="link"
            onPress={() => navigation.push(noteRoute, { id: noteId })}
            style={fixed.original}
          >
            <Text style={styles.original}>查看原文</Text>
          </Press>
        )}
      </RemarkView>
    </View>
  );
}

const fixed = StyleSheet.create({
  original: { alignSelf: 'flex-start', minHeight: 36, justifyContent: 'center', marginBottom: -8 },
});

const useStyles = lookStyles(look => ({
  head: {
    marginHorizontal: 16,
    marginBottom: 8,
    padding: 16,
    borderRadius: 18,
    backgroundColor: look.card,
  },
  original: { color: look.link, fontSize: 13 },
}));
