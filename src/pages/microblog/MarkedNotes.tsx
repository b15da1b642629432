/*
 * Shows what the member has liked or collected, in one tab for plain notes and one for check-in
 * notes. The route's `mark` chooses the title and the request, and the tab's kind chooses the note
 * family that the request belongs to and the way a row is drawn.
 */
import { StyleSheet, View } from 'react-native';
import { FlatListCom } from '@/components/list/FlatListCom';
import { MembersOnly } from '@/components/MembersOnly';
import { useRouteParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { CustomTabView } from '@/components/tabs/CustomTabView';
import emptyPicture from '@/images/fetchStatus/note_empty.png';
import { MarkedRow } from '@/pages/user/shared/MarkedRow';
import { kindOf, readMarked } from '@/pages/user/shared/marked';
import type { FavoriteRow } from '@/services/notes';
import { NoteRow } from './own/NoteRow';
import { type NoteKind, noteFamilies } from './shared/families';

export const screenProps = { options: standardOptions() };

/**
 * Title and request are picked together: `collect` gives 我收藏的 and `myCollection`. Each `list` has
 * to be a request that both note families have under `notes`.
 */
const marks = {
  favorit: { title: '我赞过的', list: 'myFavor' },
  collect: { title: '我收藏的', list: 'myCollection' },
} as const;

/** The notes of the community that the member has liked, or collected. */
export default function MarkedNotes() {
  const { title, list } = marks[useRouteParams<'microblog/marked'>().mark];
  // Called once for each tab. For `favorit` and 'checkin' it lists
  // `noteFamilies.checkin.notes.myFavor`.
  const notesOf = (kind: NoteKind) => (
    <FlatListCom
      onReturn
      service={noteFamilies[kind].notes[list]}
      renderItem={drawNote[kind]}
      emptyProps={{ source: emptyPicture, desc: '暂无相关笔记' }}
      contentContainerStyle={styles.list}
    />
  );
  return (
    <ScreenFrame dark title={title} scroll={false}>
      <MembersOnly>
        <CustomTabView
          tabs={[
            { key: 'plain', title: '笔记', component: notesOf('plain') },
            { key: 'checkin', title: '打卡', component: notesOf('checkin') },
          ]}
        />
      </MembersOnly>
    </ScreenFrame>
  );
}

/**
 * Keyed by note kind and kept outside the component, so a list gets the same `renderItem` at every
 * render.
 */
const drawNote = {
  /** The studio keeps the likes of lessons, music and articles among these. */
  plain({ item }: { item: FavoriteRow }) {
    // Without a content kind the row is an ordinary note; otherwise `readMarked` reshapes it for
    // `MarkedRow`.
    const content = kindOf(item);
    if (!content) return <NoteRow signed kind="plain" note={item} />;
    return (
      <View style={styles.content}>
        <MarkedRow content={readMarked(content, item)} />
      </View>
    );
  },
  checkin: ({ item }: { item: FavoriteRow }) => <NoteRow signed kind="checkin" note={item} />,
};

const styles = StyleSheet.create({
  list: { paddingTop: 12 },
  content: { marginHorizontal: 16 },
});
