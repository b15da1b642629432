/*
 * Shows a lesson with its head, sections and description, and a footer that either sells it or
 * starts it. One load feeds all of these, and the purchase hook gets its reload, as does pulling
 * the page down. From here the member goes on to the videos or to the broadcast, the latter only
 * once the lesson is no longer for sale. The sections have their own waiting and failed states,
 * since the lesson can be on screen before they are known.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { FavoriteHeart } from '@/components/FavoriteHeart';
import { handedOver } from '@/components/handedOver';
import { Html } from '@/components/html/Html';
import { Loaded } from '@/components/Loaded';
import { LoadFailed } from '@/components/LoadFailed';
import { MainButton } from '@/components/MainButton';
import { useAppNavigation, useParams } from '@/components/navigation';
import { BuyBar } from '@/components/price/BuyBar';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import type { Load } from '@/components/useLoad';
import { Waiting } from '@/components/Waiting';
import { colors } from '@/config/colors';
import { type LessonRecord, sectionsOf } from '@/services/lesson';
import { toasts } from '@/utils/toasts';
import { LessonAmount } from './LessonAmount';
import { LessonHead } from './LessonHead';
import { LessonSections } from './LessonSections';
import { NoSections } from './NoSections';
import { type OpenedLesson, useLesson } from './useLesson';
import { useLessonPurchase } from './useLessonPurchase';

export const screenProps = { options: standardOptions('课程') };

/** A lesson: what is in it, what it costs, and the way to its videos. */
export default function LessonInfoPage() {
  const navigation = useAppNavigation();
  const params = useParams<'lesson/info'>();
  const { id } = params;
  const load = useLesson(id, handedOver<LessonRecord>(params));
  // Both are undefined until there is a value, yet the hook below is called all the same, as hooks
  // can't depend on a condition.
  const { lesson, place } = load.value ?? {};
  const purchase = useLessonPurchase(lesson, load.reload);
  // Sends the lesson along, which the catalogue page passes to its own useLesson. Without a
  // content_id that page goes to the stored place, else to the first section.
  const watch = (content_id?: number) => navigation.navigate('lesson/catalogue', { id, content_id, lesson });

  // The button of the broadcast is shown to all, so the check for a purchase is made here, on the
  // press.
  const openLive = () =>
    purchase.forSale ? toasts.info('请先购买课程') : navigation.navigate('live/detail', { id });

  // False for unknown sections as well as for none, so the start button never leads to a lesson
  // without videos.
  const hasSections = Boolean(lesson && sectionsOf(lesson)?.length);
  // A lesson that is for sale gets the price and the buy button, even when some of its sections
  // are open; those are still reached through their rows. Otherwise the label tells whether a
  // place was stored.
  const footer = purchase.forSale ? (
    <BuyBar busy={purchase.buying} onBuy={purchase.buy}>
      {lesson && <LessonAmount lesson={lesson} size={22} />}
    </BuyBar>
  ) : (
    hasSections && <MainButton label={place ? '继续学习' : '开始学习'} onPress={() => watch()} />
  );
  return (
    <ScreenFrame
      dark
      title="课程"
      right={
        lesson && (
          <FavoriteHeart content={lesson} unavailable="暂无法收藏该课程" size={20} color={colors.white} />
        )
      }
      onRefresh={load.reload}
      footer={footer}
    >
      <Loaded load={load}>
        {opened => (
          <>
            <LessonHead lesson={opened.lesson} onLive={openLive} />
            <Contents opened={opened} load={load} onWatch={watch} />
            <About html={opened.lesson.content} />
          </>
        )}
      </Loaded>
      {purchase.password}
    </ScreenFrame>
  );
}

interface ContentsProps {
  opened: OpenedLesson;
  load: Load<OpenedLesson>;
  onWatch: (content_id: number) => void;
}

/**
 * Undefined sections are not known, an empty list means there are none. Failure and waiting are
 * looked at only while they are unknown, so sections already on screen stay there when a later
 * reload is running or fails.
 */
function Contents({ opened: { lesson, place }, load, onWatch }: ContentsProps) {
  const { failed, loading, reload } = load;
  const sections = sectionsOf(lesson);
  if (!sections && failed) return <LoadFailed reason={failed} onRetry={reload} />;
  if (!sections && loading) return <Waiting />;
  if (!sections?.length) return <NoSections lesson={lesson} />;
  return (
    <View style={styles.section}>
      <View style={styles.line}>
        <Text accessibilityRole="header" style={styles.heading}>
          课程小节
        </Text>
        <Text style={styles.count}>{`${sections.length} 个小节`}</Text>
      </View>
      <LessonSections lesson={lesson} current={place?.content_id} onPress={({ id }) => onWatch(id)} />
    </View>
  );
}

function About({ html }: { html: string | undefined }) {
  // Called before the early return, so that the hooks stay the same when the html comes in later.
  const { width } = useWindowDimensions();
  if (!html) return null;
  return (
    <View style={styles.section}>
      <Text accessibilityRole="header" style={styles.heading}>
        课程介绍
      </Text>
      <Html html={html} width={width - 2 * SIDE} tagsStyles={tags} />
    </View>
  );
}

/**
 * Has to stand above styles, which reads it while the module loads. The html gets the window's
 * width less both sides: 390 leaves 350.
 */
const SIDE = 20;
const tags = { p: { fontSize: 15, lineHeight: 25, marginVertical: 6, color: '#C9C6CC' } };

const styles = StyleSheet.create({
  section: { gap: 10, paddingHorizontal: SIDE, paddingTop: 28 },
  line: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', marginBottom: 4 },
  heading: { color: colors.white, fontSize: 18, fontWeight: '600' },
  count: { color: colors.nightSecond, fontSize: 13 },
});
