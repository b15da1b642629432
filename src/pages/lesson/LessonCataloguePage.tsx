/*
 * Plays a lesson's sections in order, the playing one on top and the list below it. The page loads
 * the lesson and holds which section was asked for; the inner component holds which one plays and
 * from which second. A finished video stores the place and moves on to the next section, while a
 * failed one makes the page reload the lesson and mount the inner component anew. Where a section
 * can't be played, the locked view stands in its place, and its reload brings the rights in.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { useBottomSpace } from '@/components/useBottomSpace';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { type LessonSection, mayWatch, sectionsOf } from '@/services/lesson';
import { useMemberId } from '@/store/hooks';
import { LessonSections } from './LessonSections';
import { firstSection } from './lessonView';
import { NoSections } from './NoSections';
import { LockedSection } from './player/LockedSection';
import { keepPlace } from './player/lessonPlaces';
import { SectionVideo } from './player/SectionVideo';
import { type OpenedLesson, useLesson } from './useLesson';

const title = '课程小节';

export const screenProps = { options: standardOptions(title) };

/** Plays the videos of a lesson one after the other. */
export default function LessonCataloguePage() {
  const { id, content_id, lesson } = useParams<'lesson/catalogue'>();
  const load = useLesson(id, lesson);
  // The params give only the first content_id; after that a retry sets it. The count is part of
  // the key of Course, so going from 1 to 2 drops the old player state.
  const [begun, begin] = useState({ times: 1, content_id });

  /** The address of a video may have run out: it goes on with a new one. */
  async function retry(section: LessonSection) {
    // Without a truthy result from the reload nothing is mounted anew. Asking for section.id lets
    // firstSection find the section that failed, now with what the reload brought, instead of the
    // one the page was opened with.
    if (await load.reload()) begin(({ times }) => ({ times: times + 1, content_id: section.id }));
  }
  return (
    <ScreenFrame dark title={title} scroll={false}>
      <Loaded load={load}>
        {opened => (
          <Course
            key={`${id}_${begun.times}`}
            opened={opened}
            wanted={begun.content_id}
            reload={load.reload}
            onRetry={retry}
          />
        )}
      </Loaded>
    </ScreenFrame>
  );
}

interface CourseProps {
  opened: OpenedLesson;
  /** The section that was asked for. */
  wanted: number | undefined;
  reload: () => Promise<unknown>;
  onRetry: (section: LessonSection) => Promise<void>;
}

function Course({ opened: { lesson, place }, wanted, reload, onRetry }: CourseProps) {
  const sections = sectionsOf(lesson) ?? [];
  const member = useMemberId();
  const paddingBottom = useBottomSpace();
  // What plays keeps its address, whatever is read meanwhile.
  const [chosen, setChosen] = useState(() => {
    // Runs once for each mount, so a later reload doesn't move the member to another section.
    const section = firstSection(sections, wanted, place);
    // A stored second counts only for its own section: with a place at second 40 of section 702,
    // section 702 begins at 40 and section 703 at 0.
    return { section, from: place && place.content_id === section?.id ? place.second : 0 };
  });
  // The same section as last read. While the chosen one is locked this copy is used, so a reload
  // after a purchase turns the locked view into the video.
  const known = sections.find(({ id }) => id === chosen.section?.id) ?? sections[0];
  const section = chosen.section && mayWatch(chosen.section) ? chosen.section : known;
  // Stays below the hooks, since each render has to call the same ones. As sections[0] fills in
  // for a section that is gone, this needs an empty or unknown list.
  if (!section) return <NoSections lesson={lesson} />;

  const choose = (next: LessonSection) => setChosen({ section: next, from: 0 });
  // For the third of 12 sections index is 2: the label says 3/12 and next is sections[3]. After
  // the last one next is undefined.
  const index = sections.findIndex(({ id }) => id === section.id);
  const next = sections[index + 1];

  function end() {
    // The next section is stored at second 0, so the member comes back to it and not to the end of
    // this one. After the last section no place is given, which removes the entry of the lesson.
    void keepPlace(member, lesson.id, next && { content_id: next.id, second: 0 });
    // A locked section is chosen as well, and then shows the way to buy the lesson.
    if (next) choose(next);
  }

  return (
    <>
      {mayWatch(section) && section.url ? (
        <SectionVideo
          lessonId={lesson.id}
          section={section}
          url={section.url}
          from={chosen.from}
          nextIsOpen={next !== undefined && mayWatch(next) === true}
          onEnd={end}
          onRetry={() => void onRetry(section)}
        />
      ) : (
        <LockedSection lesson={lesson} onBought={reload} />
      )}
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom }]}>
        <View style={styles.head}>
          <Text accessibilityRole="header" style={styles.title}>
            {written(section.title)}
          </Text>
          <Text numberOfLines={1} style={styles.lesson}>
            {`${written(lesson.title)} · ${index + 1}/${sections.length}`}
          </Text>
        </View>
        <LessonSections
          lesson={lesson}
          current={section.id}
          onPress={one => one.id !== section.id && choose(one)}
        />
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 10, paddingHorizontal: 20 },
  head: { gap: 6, paddingVertical: 18 },
  title: { color: colors.white, fontSize: 20, lineHeight: 28, fontWeight: '600' },
  lesson: { color: colors.nightSecond, fontSize: 13 },
});
