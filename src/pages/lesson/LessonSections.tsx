/*
 * Draws one row for each section of a lesson, used both on the lesson's page and under the player.
 * The list works out what depends on all sections together, the row only how its own section
 * looks. The right to watch has three answers, true, false and unknown, so it is compared
 * strictly. A locked row can be pressed like the others, and the parent decides what follows.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import { type LessonRecord, type LessonSection, mayWatch, sectionsOf } from '@/services/lesson';
import { formatSeconds } from '@/utils/formatSeconds';
import { twoDigits } from '@/utils/twoDigits';

interface Props {
  lesson: LessonRecord;
  /** The one that plays, or where the member has left. */
  current: number | undefined;
  onPress: (section: LessonSection) => void;
}

/** The videos of a lesson, one below the other. */
export function LessonSections({ lesson, current, onPress }: Props) {
  const sections = sectionsOf(lesson) ?? [];
  // With rights of true, false, false the first row is marked as a sample. When all are true
  // nothing is closed and no row gets the mark; an unknown right counts for neither side.
  const isPartOpen = sections.some(section => mayWatch(section) === false);
  // A bare array without a wrapper: the space between the rows comes from the gap of the parent's
  // style.
  return sections.map((section, index) => (
    <SectionRow
      key={section.id}
      section={section}
      place={index + 1}
      current={section.id === current}
      sample={isPartOpen && mayWatch(section) === true}
      onPress={() => onPress(section)}
    />
  ));
}

interface RowProps {
  section: LessonSection;
  /** From 1. */
  place: number;
  current: boolean;
  /** Open to all, in a lesson that is sold. */
  sample: boolean;
  onPress: () => void;
}

function SectionRow({ section, place, current, sample, onPress }: RowProps) {
  const { title, second } = section;
  // An unknown right shows no lock, as only a plain false counts as closed.
  const isClosed = mayWatch(section) === false;
  // The playing colour goes first, so a locked section that is current has that colour and still
  // its lock.
  const color = current ? colors.playing : isClosed ? colors.nightSecond : colors.white;
  return (
    <Press
      accessibilityLabel={title}
      aria-selected={current}
      onPress={onPress}
      style={[styles.row, current && styles.current]}
    >
      <View style={styles.mark}>
        {current ? (
          <LucideIcon name="play" size={14} color={colors.playing} fill={colors.playing} />
        ) : (
          <Text style={styles.small}>{twoDigits(place)}</Text>
        )}
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.title, { color }]}>
          {written(title)}
        </Text>
        {second !== undefined && second > 0 && <Text style={styles.small}>{formatSeconds(second)}</Text>}
      </View>
      {sample && <Text style={styles.sample}>试看</Text>}
      {isClosed && <LucideIcon name="lock" size={16} color={colors.nightHint} />}
    </Press>
  );
}

/**
 * mark has a fixed width, so the titles line up whether a row has a number or the play icon. texts
 * takes the free width and pushes the sample mark and the lock to the right edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    minHeight: 64,
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: colors.nightCard,
  },
  current: { backgroundColor: 'rgba(255,212,121,0.1)' },
  mark: { width: 24, alignItems: 'center' },
  texts: { flex: 1, gap: 4 },
  title: { fontSize: 15, lineHeight: 21, fontWeight: '500' },
  small: { color: colors.nightHint, fontSize: 12, fontVariant: ['tabular-nums'] },
  sample: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 10,
    overflow: 'hidden',
    color: colors.playing,
    fontSize: 11,
    backgroundColor: 'rgba(255,212,121,0.12)',
  },
});
