/*
 * Fills the place of the player when a section can't be played, with the lesson's picture darkened
 * behind the text. The purchase hook decides what is shown: two ways to get access while the
 * lesson is for sale, otherwise only a note. After a purchase the parent's callback reloads the
 * lesson, which can replace this view with the video.
 */
import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageCache } from '@/components/image/ImageCache';
import { useAppNavigation } from '@/components/navigation';
import { SmallButton } from '@/components/SmallButton';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { LessonRecord } from '@/services/lesson';
import { useLessonPurchase } from '../useLessonPurchase';

/** In the place of a video that the member may not watch: why, and how they may. */
export function LockedSection({
  lesson,
  onBought,
}: {
  lesson: LessonRecord;
  onBought: () => Promise<unknown>;
}) {
  const navigation = useAppNavigation();
  // password is an element that the hook hands out, so it has to be rendered below for the
  // purchase to ask for it.
  const { forSale, buying, buy, password } = useLessonPurchase(lesson, onBought);
  return (
    <View style={styles.picture}>
      <ImageCache source={{ uri: lesson.img }} style={styles.cover} />
      <View style={styles.shade} />
      <View>
        <LucideIcon name="lock" size={26} color={colors.white} />
      </View>
      <Text style={styles.text}>{forSale ? '购买课程或开通会员后观看' : '该小节暂不可观看'}</Text>
      {forSale && (
        <View style={styles.ways}>
          <SmallButton large kind="main" label="购买课程" disabled={buying} onPress={buy} />
          <SmallButton
            large
            kind="soft"
            label="查看会员卡"
            onPress={() => navigation.navigate('card/list')}
          />
        </View>
      )}
      {password}
    </View>
  );
}

/**
 * The same 16:9 shape as the video, so the list below stays where it is when one replaces the
 * other.
 */
const styles = StyleSheet.create({
  picture: {
    width: '100%',
    aspectRatio: 16 / 9,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    overflow: 'hidden',
  },
  cover: { position: 'absolute', width: '100%', height: '100%' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(14,11,17,0.72)' },
  text: { color: colors.white, fontSize: 15 },
  ways: { flexDirection: 'row', gap: 12, marginTop: 4 },
});
