import { useEffect, useState } from 'react';
import { type ScheduleFilterHandle, ScheduleFilterPicker } from '../pickers/ScheduleFilterPicker';
import type { ScheduleProps } from './ScheduleProps';
import type { ScheduleLists } from './useScheduleLists';

type Props = Pick<ScheduleProps, 'storeId' | 'courseId' | 'teacherId' | 'onSelectCourse' | 'onSelectTeacher'>;

/** The one picker of the day page. New options reach it through its handle and leave the page as it is. */
export function useFilterPicker(props: Props, lists: ScheduleLists) {
  const { storeId, courseId, teacherId, onSelectCourse, onSelectTeacher } = props;
  const { courseOptionSource, teacherFilterSource } = lists;
  const [picker, setPicker] = useState<ScheduleFilterHandle | null>(null);

  // In this order: another store clears the picker, then fills it anew.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the store is what changes
  useEffect(() => picker?.reset(), [picker, storeId]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: filled again after it was cleared
  useEffect(
    () => picker?.setFilterData({ courseOptionSource, teacherFilterSource }),
    [picker, storeId, courseOptionSource, teacherFilterSource],
  );
  // biome-ignore lint/correctness/useExhaustiveDependencies: chosen again after it was cleared
  useEffect(() => picker?.setSelection({ courseId, teacherId }), [picker, storeId, courseId, teacherId]);

  return (
    <ScheduleFilterPicker ref={setPicker} onSelectCourse={onSelectCourse} onSelectTeacher={onSelectTeacher} />
  );
}
