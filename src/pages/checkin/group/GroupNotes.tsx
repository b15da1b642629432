/*
 * Lists a group's notes page by page and lets the member like, comment on and write them. The
 * notes live in the list's loader, not in state here, so each change to a single note goes through
 * changeNote, which writes a new array back by way of the list's ref. joinNotes merges the pages,
 * so a note that comes twice is held once.
 */
import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import type { PagedLoader } from '@/components/list/PagedLoader';
import emptyPicture from '@/images/fetchStatus/note_empty.png';
import { CommentSheet, type CommentSheetHandle } from '@/pages/microblog/shared/CommentSheet';
import { NoteCard } from '@/pages/microblog/shared/NoteCard';
import { useLike } from '@/pages/microblog/shared/useLike';
import { withLike } from '@/pages/microblog/shared/withLike';
import { checkinMicroblogService, type MicroblogNote } from '@/services/notes';
import { reasonOf, succeeded } from '@/utils/apiResponse';
import { toasts } from '@/utils/toasts';
import { CheckinWriteButton } from './CheckinWriteButton';
import { joinNotes } from './joinNotes';
import type { PageScroll } from './useCollapsing';

interface Props extends Partial<PageScroll> {
  groupId: number;
}

/** The notes of a check-in group. */
export function GroupNotes({ groupId, coveredTop, onScroll }: Props) {
  const list = useRef<PagedLoader<MicroblogNote>>(null);
  const sheet = useRef<CommentSheetHandle>(null);

  // Does nothing while the list isn't mounted. Ids are compared strictly, so pass the id just as
  // the note holds it.
  const changeNote = (id: number, change: (note: MicroblogNote) => MicroblogNote) => {
    const loader = list.current;
    loader?.setDataSource(loader.getDataSource().map(note => (note.id === id ? change(note) : note)));
  };
  // Replaces the note with the server's own; if the reply fails, what is shown stays.
  const readAgain = async (id: number) => {
    const reply = await checkinMicroblogService.info({ id });
    if (succeeded(reply)) changeNote(id, () => reply.result);
  };
  // The like shows at once, before the request is sent. Success reads the note again for the true
  // count; failure puts the old state back, tells the member why and reads the note again too.
  // `was` is the state before the press, so it picks the request as well as the way back.
  const like = useLike(async (id: number, was: boolean) => {
    changeNote(id, note => withLike(note, !was));
    const reply = await checkinMicroblogService[was ? 'cancelFavorit' : 'favorit']({ id });
    if (succeeded(reply)) return readAgain(id);
    changeNote(id, note => withLike(note, was));
    toasts.info(reasonOf(reply, '操作失败'));
    void readAgain(id);
  });

  const drawNote = ({ item }: { item: MicroblogNote }) => (
    <NoteCard
      note={item}
      onLike={({ id, is_favorit }) => like(id, Boolean(is_favorit))}
      onComment={note => sheet.current?.show(note)}
      onBlocked={() => void list.current?.refresh()}
    />
  );
  return (
    <>
      <FlatListCom
        ref={list}
        service={checkinMicroblogService.list}
        fetchParams={{ checkin_id: groupId }}
        changeDataStructurese={joinNotes}
        renderItem={drawNote}
        emptyProps={{ source: emptyPicture, desc: '暂无动态' }}
        onRefresh
        coveredTop={coveredTop}
        onScroll={onScroll}
        contentContainerStyle={styles.list}
      />
      <CheckinWriteButton groupId={groupId} />
      <CommentSheet
        ref={sheet}
        onCount={(id, comment_number) => changeNote(id, note => ({ ...note, comment_number }))}
      />
    </>
  );
}

/**
 * Lets the last note scroll clear of the floating button.
 */
const styles = StyleSheet.create({ list: { paddingBottom: 100 } });
