import { useAppNavigation } from '@/components/navigation';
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

const drawLesson = ({ item, index }: { item: LessonRecord; index: number }) => (
  <FoundLesson lesson={item} index={index} />
);

function FoundLesson({ lesson, index }: { lesson: LessonRecord; index: number }) {
  const navigation = useAppNavigation();
  return (
    <FoundCard
      img={lesson.img}
      title={lesson.title}
      index={index}
      onPress={() => navigation.navigate('lesson/info', lesson)}
    />
  );
}
