/*
 * Searches lessons by name, leaving the input, paging and layout to the shared search screen.
 */
import { standardOptions } from '@/components/screenOptions';
import { FoundCard, SearchScreen } from '@/pages/page/shared/SearchScreen';
import { type LessonRecord, lessonService } from '@/services/lesson';

export const screenProps = { options: standardOptions('Music') };

const SEARCH_PAGE = 5;

export default function LessonSearchScreen() {
  return (
    <SearchScreen
      placeholder="请输入名称"
      pageId={SEARCH_PAGE}
      service={lessonService.list}
      renderItem={drawLesson}
    />
  );
}

/**
 * The whole record travels as the params, so the lesson page has more than the id at hand while it
 * loads.
 */
const drawLesson = ({ item, index }: { item: LessonRecord; index: number }) => (
  <FoundCard found={item} index={index} open={navigation => navigation.navigate('lesson/info', item)} />
);
