/*
 * Lists the lessons of the member, with a button in the header that leads to the search. The
 * members-only hook runs first, and the list is mounted only once it gives a truthy login, so
 * nothing is fetched before that. The header and its search button are there in either case.
 */
import { FlatListCom } from '@/components/list/FlatListCom';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useMembersOnly } from '@/components/useMembersOnly';
import { colors } from '@/config/colors';
import { type LessonRecord, lessonService } from '@/services/lesson';
import { LessonRow } from './shared/LessonRow';

export const screenProps = { options: standardOptions('我的课程') };

/** The lessons that the member has bought. */
export default function MyLessonList() {
  const login = useMembersOnly();
  const navigation = useAppNavigation();
  return (
    <ScreenFrame
      dark
      title="我的课程"
      scroll={false}
      right={
        <Press onPress={() => navigation.navigate('lesson/search')}>
          <Text style={{ color: colors.white, fontSize: 14 }}>找课程</Text>
        </Press>
      }
    >
      {login && (
        <FlatListCom
          service={lessonService.myLesson}
          renderItem={drawLesson}
          emptyProps={{ desc: '还没有课程' }}
          texts={{ end: '没有更多了' }}
          onRefresh
          pageRows={30}
          contentContainerStyle={{ paddingHorizontal: 16 }}
        />
      )}
    </ScreenFrame>
  );
}

/**
 * Each row is drawn with the open flag, which the list of a category leaves out.
 */
const drawLesson = ({ item }: { item: LessonRecord }) => <LessonRow open lesson={item} />;
