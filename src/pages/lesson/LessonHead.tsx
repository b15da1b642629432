/*
 * Draws the top of a lesson's page: the picture, a shade that fades into the page's background,
 * and the texts laid over its lower edge. Teacher, description and the broadcast button appear
 * only where the lesson has them. The press on the broadcast is handed to the parent, which
 * decides whether it may be opened.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageCache } from '@/components/image/ImageCache';
import { Press } from '@/components/Press';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { LessonRecord } from '@/services/lesson';

/**
 * Two hex digits of opacity are appended, from 00 for clear to 99 for 60 %, so colors.night has to
 * be a six-digit hex colour.
 */
const SHADE = [`${colors.night}00`, `${colors.night}99`, colors.night] as const;
/**
 * Also decides whether the button appears: a status that isn't a key here gives undefined, and no
 * button is drawn.
 */
const LIVE: Record<string, string | undefined> = { live: '正在直播', playback: '直播回放' };

/** What a lesson is: its picture, title and teacher, and the way to its broadcast. */
export function LessonHead({ lesson, onLive }: { lesson: LessonRecord; onLive: () => void }) {
  const { img, title, teacher_name, description, polyv_live_channel } = lesson;
  // The picture is 0.8 times as high as the window is wide, up to 420: a width of 390 gives 312,
  // and from 525 on the height stays the same.
  const { width } = useWindowDimensions();
  const live = LIVE[polyv_live_channel?.watchStatus ?? ''];
  return (
    <View>
      <View>
        <ImageCache source={{ uri: img }} style={{ width, height: Math.min(width * 0.8, 420) }} />
        <LinearGradient colors={SHADE} style={styles.shade} />
      </View>
      <View style={styles.texts}>
        <Text accessibilityRole="header" style={styles.title}>
          {written(title)}
        </Text>
        {teacher_name && <Text style={styles.teacher}>{written(teacher_name)}</Text>}
        {description && <Text style={styles.description}>{written(description)}</Text>}
        {live && (
          <Press onPress={onLive} style={styles.live}>
            <LucideIcon name="camrecorder" size={18} color="#fd3232" />
            <Text style={styles.liveText}>{live}</Text>
            <LucideIcon name="chevron-right" size={18} color={colors.nightSecond} />
          </Press>
        )}
      </View>
    </View>
  );
}

/**
 * The negative margin of texts pulls them 70 up onto the picture, where the shade, beginning 35 %
 * down, keeps them readable.
 */
const styles = StyleSheet.create({
  shade: { ...StyleSheet.absoluteFill, top: '35%' },
  texts: { gap: 10, marginTop: -70, paddingHorizontal: 20 },
  title: { color: colors.white, fontSize: 26, lineHeight: 35, fontWeight: '600' },
  teacher: { color: colors.gold, fontSize: 15 },
  description: { color: colors.nightSecond, fontSize: 15, lineHeight: 23 },
  live: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 48,
    marginTop: 6,
    paddingHorizontal: 16,
    borderRadius: 14,
    backgroundColor: colors.nightCard,
  },
  liveText: { flex: 1, color: colors.white, fontSize: 15, fontWeight: '500' },
});
