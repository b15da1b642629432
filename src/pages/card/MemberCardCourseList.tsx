/*
 * Lists all lessons of one card, the long form of the short list on the card's page. It loads
 * through the same hook with the card's id from the route.
 */
import { FlatList, StyleSheet } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { ListEmptyView } from '@/components/list/ListEmptyView';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useBottomSpace } from '@/components/useBottomSpace';
import { colors } from '@/config/colors';
import { LessonRow } from '@/pages/lesson/shared/LessonRow';
import type { LessonRecord } from '@/services/lesson';
import { useCardLessons } from './useCardLessons';

export const screenProps = { options: standardOptions() };

/** The lessons that a card opens. */
export default function MemberCardCourseList() {
  // The id of the card itself, as the link in CardContent passes it.
  const { id } = useParams<'card/courseList'>();
  const load = useCardLessons(id);
  const paddingBottom = useBottomSpace();
  // The frame's own scrolling is turned off because the FlatList scrolls, and a list nested in a
  // scroll view of the same direction could not draw its rows lazily. The count is left out for an
  // empty list, where the empty view speaks instead.
  return (
    <ScreenFrame dark title="包含课程" scroll={false}>
      <Loaded load={load}>
        {({ list }) => (
          <FlatList
            data={list}
            keyExtractor={lesson => String(lesson.id)}
            renderItem={drawLesson}
            ListHeaderComponent={
              list.length > 0 ? <Text style={styles.count}>{`共 ${list.length} 门课程`}</Text> : undefined
            }
            ListEmptyComponent={<ListEmptyView desc="暂无课程" />}
            contentContainerStyle={[styles.list, { paddingBottom }]}
          />
        )}
      </Loaded>
    </ScreenFrame>
  );
}

/**
 * Defined outside the component, so the list gets the same function on each render and has no
 * cause to redraw its rows for it.
 */
const drawLesson = ({ item }: { item: LessonRecord }) => <LessonRow open lesson={item} />;

/**
 * Growing to the full height gives the empty view the whole screen to stand in, while a long list
 * still scrolls. The bottom space is added at render, as it comes from a hook.
 */
const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: 16 },
  count: { paddingTop: 4, color: colors.nightSecond, fontSize: 13 },
});
