/*
 * Shows two buttons, for course and teacher, each opening a sheet with a search box and a list of
 * choices. The selection belongs to the parent and comes in as ids; the open sheet, the typed
 * texts and the course category are kept here. A choice closes the sheet at once and reaches the
 * parent in a transition, with the button already showing the new value. Both lists end in the
 * same component, which puts the choice for everything on top.
 */
import { startTransition, useOptimistic, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Chips } from '@/components/Chips';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Sheet } from '@/components/Sheet';
import { SearchBox } from '@/components/search/SearchBox';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { AVAILABILITY_FILTER_HEIGHT } from '../schedule/scheduleLayout';
import type { AppointmentCourse } from '../shared/api/records';
import {
  courseFilterCategories,
  courseOptionDesc,
  courseOptionMatchesFilterCategory,
  courseTitle,
} from '../shared/rules/scheduleRules';
import { BODY, INK, MUTED } from '../shared/ui/colors';
import { type Choice, ChoiceList, searchStyle } from './ChoiceList';
import { useSearch } from './search';

interface Props {
  storeId: string;
  courses: AppointmentCourse[];
  teachers: Choice[];
  /** Empty for all, as is that of the teacher. */
  courseId: string;
  teacherId: string;
  onSelectCourse: (courseId: string) => void;
  onSelectTeacher: (teacherId: string) => void;
}

/**
 * Also fixes which fields a change of the search may carry, as its type is taken from here.
 */
const NO_SEARCH = { course: '', teacher: '', category: 'all' };

/** Narrows the schedule to a course and a teacher. */
export function ScheduleFilterPicker(props: Props) {
  const { storeId, courses, teachers, onSelectCourse, onSelectTeacher } = props;
  // The buttons show a choice at once, the schedule follows.
  const [courseId, showCourse] = useOptimistic(props.courseId);
  const [teacherId, showTeacher] = useOptimistic(props.teacherId);
  const [searched, setSearched] = useState({ storeId, ...NO_SEARCH });
  // A search counts only for the store it was typed in. If the state holds store '1' with a course
  // text and the prop is now '2', the empty search is used in this very render, with no effect
  // needed to reset it.
  const search = searched.storeId === storeId ? searched : { storeId, ...NO_SEARCH };
  // Builds on the search in force, not on the raw state, so the first change after a switch of
  // store also records the new store and drops the old texts.
  const changeSearch = (change: Partial<typeof NO_SEARCH>) => setSearched({ ...search, ...change });
  // One value for both sheets, so they cannot be open together.
  const [open, setOpen] = useState<'course' | 'teacher'>();
  const close = () => setOpen(undefined);

  const chooseCourse = ({ id }: Choice) => {
    close();
    // Choosing all courses has an empty id and also puts the category back to 'all'; choosing a
    // course such as '7' clears the text but leaves the category as it was.
    changeSearch({ course: '', ...(!id && { category: 'all' }) });
    // An optimistic value may only be set within a transition, and lasts until that transition
    // ends. After that the button shows the parent's prop again, so the parent has to take over
    // the id for the choice to stay.
    startTransition(() => {
      showCourse(id);
      onSelectCourse(id);
    });
  };
  // The same order as for a course, but the category is left alone because it narrows courses
  // only.
  const chooseTeacher = ({ id }: Choice) => {
    close();
    changeSearch({ teacher: '' });
    startTransition(() => {
      showTeacher(id);
      onSelectTeacher(id);
    });
  };

  // Course ids are turned into text to compare: an id of 7 matches '7'. A chosen id may be absent
  // from the list, and then the button falls back to a general word.
  const course = courses.find(({ id }) => String(id) === courseId);
  const teacher = teachers.find(({ id }) => id === teacherId);
  return (
    <View style={styles.buttons}>
      <FilterButton
        icon="book-open"
        active={courseId !== ''}
        text={courseId ? (course ? courseTitle(course) : '课程') : '全部课程'}
        onPress={() => setOpen('course')}
      />
      <FilterButton
        icon="user"
        active={teacherId !== ''}
        text={teacherId ? (teacher?.title ?? '指定老师') : '全部老师'}
        onPress={() => setOpen('teacher')}
      />
      <Sheet open={open === 'course'} title="选择课程" height="72%" onClose={close}>
        <SearchBox
          placeholder="搜索课程"
          style={searchStyle}
          value={search.course}
          onChange={text => changeSearch({ course: text })}
        />
        <View style={styles.categories}>
          <Chips
            choices={courseFilterCategories}
            current={search.category}
            onChoose={category => changeSearch({ category })}
            onCard
          />
        </View>
        <CourseChoices
          courses={courses}
          category={search.category}
          text={search.course}
          chosenId={courseId}
          onChoose={chooseCourse}
        />
      </Sheet>
      <Sheet open={open === 'teacher'} title="选择老师" height="72%" onClose={close}>
        <SearchBox
          placeholder="搜索老师"
          style={searchStyle}
          value={search.teacher}
          onChange={text => changeSearch({ teacher: text })}
        />
        <FilterChoices
          all={ALL_TEACHERS}
          choices={teachers}
          text={search.teacher}
          noMatch="没有匹配的老师"
          chosenId={teacherId}
          onChoose={chooseTeacher}
        />
      </Sheet>
    </View>
  );
}

interface FilterButtonProps {
  icon: IconName;
  text: string;
  active: boolean;
  onPress: () => void;
}

function FilterButton({ icon, text, active, onPress }: FilterButtonProps) {
  // Text and both icons share this colour, which must stay readable on the dark ground of an
  // active button and the white one of an idle button.
  const color = active ? colors.white : BODY;
  return (
    <Press
      hitSlop={8}
      onPress={onPress}
      style={[styles.button, active && styles.active]}
      pressedStyle={styles.pressed}
    >
      <LucideIcon name={icon} size={13} color={color} style={styles.icon} />
      <Text numberOfLines={1} style={[styles.buttonText, { color }]}>
        {text}
      </Text>
      <LucideIcon name="chevron-down" size={12} color={color} style={styles.icon} />
    </Press>
  );
}

const ALL_COURSES: Choice = { id: '', title: '全部课程', desc: '不限课程' };
const ALL_TEACHERS: Choice = { id: '', title: '全部老师', desc: '不限老师' };
/**
 * Kept outside the components because the search index is rebuilt whenever this function's
 * identity changes.
 */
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
  // The category is applied before the text, so a search finds courses of the chosen category
  // only.
  const choices = courses
    .filter(course => courseOptionMatchesFilterCategory(course, category))
    .map(course => ({
      id: String(course.id),
      title: courseTitle(course),
      desc: courseOptionDesc(course),
    }));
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
  // The choice for everything is added after the search, so it stays on top whatever is typed and
  // the filter can always be lifted.
  const rows = [all, ...found];
  // With that first row the list is never empty, so an empty-list element would not appear; the
  // message goes into the footer instead. Spaces alone do not count as a search.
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
    backgroundColor: colors.white,
  },
  active: { backgroundColor: INK },
  pressed: { opacity: 0.7 },
  icon: { flexShrink: 0 },
  buttonText: { flex: 1, minWidth: 0, fontSize: 12, fontWeight: '500', textAlign: 'center' },
  categories: { paddingHorizontal: 20, paddingTop: 4, paddingBottom: 8 },
  noMatch: { paddingVertical: 32, color: MUTED, fontSize: 14, textAlign: 'center' },
});
