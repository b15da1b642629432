/*
 * Lists what a membership card gives, in sections that drop out when they have nothing to say.
 * General and music benefits are worked out from the card's terms that are passed in, while the
 * lessons are loaded separately by the card's id. The description comes last, as HTML sized to the
 * window. Both the page of a card on sale and that of a held card draw this, so it relies on the
 * terms they share.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Html } from '@/components/html/Html';
import { type IconName, LucideIcon } from '@/components/icons/LucideIcon';
import { Loaded } from '@/components/Loaded';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { mt } from '@/music/shared/texts';
import { LessonRow } from '@/pages/lesson/shared/LessonRow';
import type { CardTerms } from '@/services/memberCard';
import { type Benefit, benefitsOf, musicBenefitsOf } from './cardTexts';
import { useCardLessons } from './useCardLessons';

/**
 * With three lessons or fewer the whole list is here and no link is drawn; from the fourth on, a
 * link with the full count leads to the list page.
 */
const SHOWN = 3;

/** What a card opens: lessons, music and the shop. */
export function CardContent({ id, card }: { id: number; card: CardTerms }) {
  const { width } = useWindowDimensions();
  // The first entry isn't drawn as a row: its title becomes the note beside the section's heading,
  // and the rest are the rows. An empty list leaves scope undefined, and the whole music section
  // is left out.
  const [scope, ...music] = musicBenefitsOf(card);
  return (
    <>
      <Section icon="crown" title="会员权益">
        <Benefits rows={benefitsOf(card)} />
      </Section>
      {scope && (
        <Section icon="music" title={mt('musicBenefits')} note={scope.title}>
          <Benefits rows={music} />
        </Section>
      )}
      <Lessons id={id} />
      {card.content && <Html html={card.content} width={width - 2 * SIDE} tagsStyles={tags} />}
    </>
  );
}

/**
 * Kept as a component of its own so that its loading and failing touch this section alone. The id
 * is that of the card itself, not of the member's holding of it, and the list page is opened with
 * the same one. A card without lessons shows no section at all.
 */
function Lessons({ id }: { id: number }) {
  const navigation = useAppNavigation();
  const load = useCardLessons(id);
  return (
    <Loaded load={load}>
      {({ list }) =>
        list.length > 0 && (
          <Section icon="book" title="包含课程">
            <View>
              {list.slice(0, SHOWN).map(lesson => (
                <LessonRow key={lesson.id} open lesson={lesson} />
              ))}
            </View>
            {list.length > SHOWN && (
              <Press onPress={() => navigation.navigate('card/courseList', { id })} style={styles.all}>
                <Text style={styles.allText}>{`查看全部 ${list.length} 门课程`}</Text>
                <LucideIcon name="chevron-right" size={16} color={colors.gold} />
              </Press>
            )}
          </Section>
        )
      }
    </Loaded>
  );
}

interface SectionProps {
  icon: IconName;
  title: string;
  /**
   * Stands at the right end of the heading, since the heading takes all the free width.
   */
  note?: string;
  children: React.ReactNode;
}

const Section = ({ icon, title, note, children }: SectionProps) => (
  <View style={styles.section}>
    <View style={styles.head}>
      <LucideIcon name={icon} size={18} color={colors.gold} />
      <Text style={styles.heading}>{title}</Text>
      {note && <Text style={styles.note}>{note}</Text>}
    </View>
    {children}
  </View>
);

/**
 * Titles serve as keys, so they must differ within one list. The dividing line is drawn above each
 * row but the first, which leaves none at the card's edges.
 */
const Benefits = ({ rows }: { rows: Benefit[] }) => (
  <View style={styles.benefits}>
    {rows.map(({ title, text }, index) => (
      <View key={title} style={[styles.benefit, index > 0 && styles.divided]}>
        <Text style={styles.benefitTitle}>{title}</Text>
        <Text style={styles.benefitText}>{text}</Text>
      </View>
    ))}
  </View>
);

/**
 * The horizontal padding that the surrounding screens give their content. The HTML needs its width
 * as a number, so it is taken off on both sides: a window of 390 leaves 358. Change it together
 * with the paddingHorizontal of those screens.
 */
const SIDE = 16;
/**
 * Kept outside the component so that each render hands Html the same object.
 */
const tags = { p: { fontSize: 14, lineHeight: 23, marginVertical: 4, color: '#888888' } };

const styles = StyleSheet.create({
  section: { gap: 12 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  heading: { flex: 1, color: colors.white, fontSize: 17, fontWeight: '600' },
  note: { color: colors.gold, fontSize: 13 },
  benefits: { paddingHorizontal: 16, borderRadius: 16, backgroundColor: colors.nightCard },
  benefit: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 48,
    paddingVertical: 10,
  },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: 'rgba(255,255,255,0.1)' },
  benefitTitle: { color: colors.white, fontSize: 15 },
  benefitText: { flexShrink: 1, color: colors.nightSecond, fontSize: 13, textAlign: 'right' },
  all: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, minHeight: 44 },
  allText: { color: colors.gold, fontSize: 14 },
});
