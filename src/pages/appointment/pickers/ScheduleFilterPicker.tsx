import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import {
  memo,
  type Ref,
  startTransition,
  useCallback,
  useImperativeHandle,
  useMemo,
  useRef,
  useState,
} from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { AVAILABILITY_FILTER_HEIGHT } from '../schedule/scheduleLayout';
import type { AppointmentCourse } from '../shared/api/records';
import {
  courseFilterCategories,
  courseOptionDesc,
  courseOptionMatchesFilterCategory,
  courseTitle,
} from '../shared/rules/scheduleRules';
import { type Choice, ChoiceList } from './ChoiceList';
import { PickerSheet } from './PickerSheet';
import { SearchBox } from './SearchBox';
import { useSearch } from './search';
import { useSheetOpener } from './useSheetOpener';

export interface FilterData {
  courseOptionSource: AppointmentCourse[];
  teacherFilterSource: Choice[];
}

export interface FilterSelection {
  /** Empty for all. */
  courseId: string;
  teacherId: string;
}

export interface ScheduleFilterHandle {
  openCourse(): void;
  openTeacher(): void;
  dismiss(): void;
  reset(): void;
  setFilterData(data: FilterData): void;
  setSelection(selection: FilterSelection): void;
}

interface Props {
  ref?: Ref<ScheduleFilterHandle>;
  onSelectCourse: (courseId: string) => void;
  onSelectTeacher: (teacherId: string) => void;
}

const NO_DATA: FilterData = { courseOptionSource: [], teacherFilterSource: [] };
const NO_SELECTION: FilterSelection = { courseId: '', teacherId: '' };
const NO_SEARCH = { course: '', teacher: '', category: 'all' };

/** Narrows the schedule to a course and a teacher. Its owner feeds it through the handle. */
export const ScheduleFilterPicker = memo(({ ref, onSelectCourse, onSelectTeacher }: Props) => {
  const [{ courseOptionSource, teacherFilterSource }, setFilterData] = useState(NO_DATA);
  const [{ courseId, teacherId }, setSelection] = useState(NO_SELECTION);
  const [search, setSearch] = useState(NO_SEARCH);
  const courseSheet = useRef<BottomSheetModal>(null);
  const teacherSheet = useRef<BottomSheetModal>(null);
  const { open, cancel } = useSheetOpener();

  const handle = useMemo(() => {
    const dismiss = () => {
      cancel();
      courseSheet.current?.dismiss();
      teacherSheet.current?.dismiss();
    };
    const reset = () => {
      dismiss();
      setSearch(NO_SEARCH);
      setSelection(NO_SELECTION);
    };
    const openCourse = () => open(courseSheet);
    const openTeacher = () => open(teacherSheet);
    return { openCourse, openTeacher, dismiss, reset, setFilterData, setSelection };
  }, [open, cancel]);
  useImperativeHandle(ref, () => handle, [handle]);

  const changeSearch = useCallback(
    (change: Partial<typeof NO_SEARCH>) => setSearch(last => ({ ...last, ...change })),
    [],
  );
  const chooseCourse = useCallback(
    ({ id }: Choice) => {
      courseSheet.current?.dismiss();
      changeSearch({ course: '', ...(!id && { category: 'all' }) });
      setSelection(last => ({ ...last, courseId: id }));
      startTransition(() => onSelectCourse(id));
    },
    [changeSearch, onSelectCourse],
  );
  const chooseTeacher = useCallback(
    ({ id }: Choice) => {
      teacherSheet.current?.dismiss();
      changeSearch({ teacher: '' });
      setSelection(last => ({ ...last, teacherId: id }));
      startTransition(() => onSelectTeacher(id));
    },
    [changeSearch, onSelectTeacher],
  );

  const course = courseOptionSource.find(({ id }) => String(id) === courseId);
  const teacher = teacherFilterSource.find(({ id }) => id === teacherId);
  return (
    <View style={styles.buttons}>
      <FilterButton
        icon="book-open"
        active={courseId !== ''}
        text={courseId ? (course ? courseTitle(course) : '课程') : '全部课程'}
        onPress={handle.openCourse}
      />
      <FilterButton
        icon="user"
        active={teacherId !== ''}
        text={teacherId ? (teacher?.title ?? '指定老师') : '全部老师'}
        onPress={handle.openTeacher}
      />
      <PickerSheet sheetRef={courseSheet} title="选择课程" onClose={cancel}>
        <SearchBox
          placeholder="搜索课程"
          value={search.course}
          onChange={text => changeSearch({ course: text })}
        />
        <Categories chosen={search.category} onChoose={category => changeSearch({ category })} />
        <CourseChoices
          courses={courseOptionSource}
          category={search.category}
          text={search.course}
          chosenId={courseId}
          onChoose={chooseCourse}
        />
      </PickerSheet>
      <PickerSheet sheetRef={teacherSheet} title="选择老师" onClose={cancel}>
        <SearchBox
          placeholder="搜索老师"
          value={search.teacher}
          onChange={text => changeSearch({ teacher: text })}
        />
        <FilterChoices
          all={ALL_TEACHERS}
          choices={teacherFilterSource}
          text={search.teacher}
          noMatch="没有匹配的老师"
          chosenId={teacherId}
          onChoose={chooseTeacher}
        />
      </PickerSheet>
    </View>
  );
});

interface FilterButtonProps {
  icon: IconName;
  text: string;
  active: boolean;
  onPress: () => void;
}

function FilterButton({ icon, text, active, onPress }: FilterButtonProps) {
  const color = active ? '#FFFFFF' : '#374151';
  return (
    <Pressable
      accessibilityRole="button"
      hitSlop={8}
      onPress={onPress}
      style={({ pressed }) => [styles.button, active && styles.active, pressed && styles.pressed]}
    >
      <LucideIcon name={icon} size={13} color={color} style={styles.icon} />
      <Text numberOfLines={1} style={[styles.buttonText, { color }]}>
        {text}
      </Text>
      <LucideIcon name="chevron-down" size={12} color={color} style={styles.icon} />
    </Pressable>
  );
}

const Categories = ({ chosen, onChoose }: { chosen: string; onChoose: (key: string) => void }) => (
  <ScrollView
    horizontal
    showsHorizontalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    style={styles.categories}
    contentContainerStyle={styles.categoryRow}
  >
    {courseFilterCategories.map(({ key, title }) => (
      <Pressable
        key={key}
        accessibilityRole="button"
        accessibilityState={{ selected: key === chosen }}
        hitSlop={{ top: 6, bottom: 6 }}
        onPress={() => onChoose(key)}
        style={[styles.category, key === chosen && styles.active]}
      >
        <Text numberOfLines={1} style={[styles.categoryText, key === chosen && styles.activeText]}>
          {title}
        </Text>
      </Pressable>
    ))}
  </ScrollView>
);

const ALL_COURSES: Choice = { id: '', title: '全部课程', desc: '不限课程' };
const ALL_TEACHERS: Choice = { id: '', title: '全部老师', desc: '不限老师' };
const textsOf = ({ title, desc = '' }: Choice) => [title, desc];

interface ChoicesProps {
  text: string;
  chosenId: string;
  onChoose: (choice: Choice) => void;
}

function CourseChoices({
  courses,
  category,
  ...props
}: ChoicesProps & { courses: AppointmentCourse[]; category: string }) {
  const choices = useMemo(
    () =>
      courses
        .filter(course => courseOptionMatchesFilterCategory(course, category))
        .map(course => ({
          id: String(course.id),
          title: courseTitle(course),
          desc: courseOptionDesc(course),
        })),
    [courses, category],
  );
  return <FilterChoices {...props} all={ALL_COURSES} choices={choices} noMatch="没有匹配的课程" />;
}

function FilterChoices({
  all,
  choices,
  text,
  noMatch,
  ...props
}: ChoicesProps & { all: Choice; choices: Choice[]; noMatch: string }) {
  const found = useSearch(choices, text, textsOf);
  const rows = useMemo(() => [all, ...found], [all, found]);
  const footer = found.length === 0 && text.trim() !== '' && <Text style={styles.noMatch}>{noMatch}</Text>;
  return <ChoiceList {...props} choices={rows} footer={footer} />;
}

const styles = StyleSheet.create({
  buttons: { flex: 1, flexDirection: 'row', gap: 8 },
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    height: AVAILABILITY_FILTER_HEIGHT,
    paddingHorizontal: 8,
    borderRadius: AVAILABILITY_FILTER_HEIGHT / 2,
    backgroundColor: '#FFFFFF',
  },
  active: { backgroundColor: '#111827' },
  activeText: { color: '#FFFFFF' },
  pressed: { opacity: 0.7 },
  icon: { flexShrink: 0 },
  buttonText: { flex: 1, minWidth: 0, fontSize: 12, fontWeight: '500', textAlign: 'center' },
  categories: { flexGrow: 0, flexShrink: 0, marginBottom: 4 },
  categoryRow: { gap: 8, paddingHorizontal: 20, paddingVertical: 4 },
  category: {
    height: 32,
    justifyContent: 'center',
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: '#F3F4F6',
  },
  categoryText: { color: '#374151', fontSize: 13 },
  noMatch: { paddingVertical: 32, color: '#6B7280', fontSize: 14, textAlign: 'center' },
});
