import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { ImageCache } from '@/components/image/ImageCache';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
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
          <Press disabled={buying} onPress={buy} style={[styles.way, styles.buy]}>
            <Text style={styles.buyText}>购买课程</Text>
          </Press>
          <Press onPress={() => navigation.navigate('card/list')} style={styles.way}>
            <Text style={styles.cardText}>查看会员卡</Text>
          </Press>
        </View>
      )}
      {password}
    </View>
  );
}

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
  way: {
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderRadius: 22,
    backgroundColor: 'rgba(255,255,255,0.16)',
  },
  buy: { backgroundColor: colors.white },
  buyText: { color: colors.night, fontSize: 15, fontWeight: '600' },
  cardText: { color: colors.white, fontSize: 15, fontWeight: '600' },
});
