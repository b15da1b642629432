import { ContentCard } from '@/components/ContentCard';
import { useAppNavigation } from '@/components/navigation';
import type { LessonRecord } from '@/services/lesson';
import { LessonAmount } from '../LessonAmount';

interface Props {
  lesson: LessonRecord;
  /** In place of what it costs. */
  note?: string;
}

/** A lesson in a list; a tap opens it. */
export function LessonRow({ lesson, note }: Props) {
  const navigation = useAppNavigation();
  return (
    <ContentCard
      img={lesson.img}
      title={lesson.title}
      note={note ?? <LessonAmount lesson={lesson} size={16} />}
      onPress={() => navigation.navigate('lesson/info', lesson)}
    />
  );
}
