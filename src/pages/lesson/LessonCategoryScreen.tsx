/*
 * Lists the lessons of one category, which comes as an id in the route's params. The list fetches
 * its own pages of 30 with that id as the filter, and is keyed by it, so another category starts a
 * new list. Without an id nothing is fetched and the empty view stands there.
 */
import { FlatListCom } from '@/components/list/FlatListCom';
import { ListEmptyView } from '@/components/list/ListEmptyView';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import searchEmpty from '@/images/fetchStatus/search_empty.png';
import { type LessonRecord, lessonService } from '@/services/lesson';
import { LessonRow } from './shared/LessonRow';

export const screenProps = { options: standardOptions('Music') };

const empty = { desc: '暂无', source: searchEmpty };

/** The lessons of a category. */
export default function LessonCategoryScreen() {
  const { id } = useParams<'lesson/category'>();
  return (
    <ScreenFrame dark scroll={false} title="舞蹈课程">
      {id ? (
        <FlatListCom
          key={id}
          service={lessonService.list}
          fetchParams={{ category_id: id }}
          renderItem={drawLesson}
          emptyProps={empty}
          texts={{ end: '没有更多了' }}
          onRefresh
          pageRows={30}
          contentContainerStyle={{ paddingHorizontal: 16 }}
        />
      ) : (
        <ListEmptyView {...empty} />
      )}
    </ScreenFrame>
  );
}

/**
 * Outside the component, so the list gets the same function on each render.
 */
const drawLesson = ({ item }: { item: LessonRecord }) => <LessonRow lesson={item} />;
