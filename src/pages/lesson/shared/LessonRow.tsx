import { ContentCard } from '@/components/ContentCard';
import { useAppNavigation } from '@/components/navigation';
import type { LessonRecord } from '@/services/lesson';
import { LessonAmount } from '../LessonAmount';

interface Props {
  lesson: LessonRecord;
  /** Theirs, or opened by a card: its teacher stands there in place of its price. */
  open?: boolean;
}

/** A lesson in a list; a tap opens it. */
export function LessonRow({ lesson, open = false }: Props) {
  const navigation = useAppNavigation();
  return (
    <ContentCard
      img={lesson.img}
      title={lesson.title}
      note={open ? lesson.teacher_name : <LessonAmount lesson={lesson} size={16} />}
      onPress={() => navigation.navigate('lesson/info', lesson)}
    />
  );
}
