import { FastFlatList } from '@/components/fastList/FastFlatList';
import { pagesOf } from '@/components/fastList/ListHelper';
import { ListEmptyView } from '@/components/list/ListEmptyView';
import { useRouteParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Waiting } from '@/components/Waiting';
import searchEmpty from '@/images/fetchStatus/search_empty.png';
import { type LessonRecord, lessonService } from '@/services/lesson';
import { LessonRow } from './shared/LessonRow';

export const screenProps = { options: standardOptions('Music') };

const empty = { desc: '暂无', source: searchEmpty };
const request = pagesOf<LessonRecord, { category_id: number }>(lessonService.list);

/** The lessons of a category. */
export default function LessonCategory() {
  const { id } = useRouteParams<'lesson/category'>();
  return (
    <ScreenFrame dark scroll={false} title="舞蹈课程">
      {id ? <Lessons key={id} category_id={id} /> : <ListEmptyView {...empty} />}
    </ScreenFrame>
  );
}

function Lessons({ category_id }: { category_id: number }) {
  return (
    <FastFlatList
      request={request}
      params={{ category_id }}
      defaultSize={30}
      placeholder={<Waiting />}
      emptyProps={empty}
      listProps={{ renderItem: drawLesson, contentContainerStyle: { paddingHorizontal: 16 } }}
    />
  );
}

const drawLesson = ({ item }: { item: LessonRecord }) => <LessonRow lesson={item} />;
