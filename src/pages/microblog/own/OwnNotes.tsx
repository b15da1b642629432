import { StyleSheet } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import emptyPicture from '@/images/fetchStatus/note_empty.png';
import { type MicroblogNote, microblogService } from '@/services/notes';
import { NoteRow } from './NoteRow';

/** The member's own plain notes, also those that nobody else can see yet. */
export const OwnNotes = () => (
  <FlatListCom
    onReturn
    service={microblogService.myBlog}
    renderItem={drawNote}
    emptyProps={{ source: emptyPicture, desc: '暂无相关笔记' }}
    contentContainerStyle={styles.list}
  />
);

const drawNote = ({ item }: { item: MicroblogNote }) => <NoteRow kind="plain" note={item} />;

const styles = StyleSheet.create({ list: { paddingTop: 12 } });
