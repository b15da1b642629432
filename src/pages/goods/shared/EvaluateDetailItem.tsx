/*
 * Draws one review from top to bottom: author with time and score, text, photos, the shop's
 * answer, a later addition by the buyer, and a second answer. `EvaluateDetailItem` spreads the
 * record over two helpers, `Photos` and `ShopReply`, each used twice. Both helpers return null
 * when they have nothing to show, so the item can place them without a check of its own.
 */
import { StyleSheet, View } from 'react-native';
import { PublicAvatar } from '@/components/image/PublicAvatar';
import { ThemeFastImage } from '@/components/image/ThemeFastImage';
import { useAppNavigation } from '@/components/navigation';
import { Press } from '@/components/Press';
import { Rater } from '@/components/Rater';
import { Text } from '@/components/Text';
import { TimeFormat } from '@/components/time/TimeFormat';
import { colors } from '@/config/colors';
import { tx } from '@/i18n/tx';
import { written } from '@/i18n/written';
import type { GoodsEvaluationRecord } from '@/services/goods';
import { hasLaterReview, laterReviewTitle } from './evaluationView';

interface Props {
  /**
   * The later part is shown when `hasLaterReview` says so, and its text and photos are still
   * checked one by one, so it may hold photos without words.
   */
  evaluateInfo: GoodsEvaluationRecord;
}

/** What a buyer wrote about a goods, and what the shop answered. */
export function EvaluateDetailItem({ evaluateInfo }: Props) {
  // The texts are guarded with `!!`, so an empty, null or absent one yields false and takes no
  // `Text` and no gap in the column.
  const { avatar, nickname, create_time, score, content, images } = evaluateInfo;
  // The second answer, `reply_content2` with `reply_time2`, is read straight from the record
  // below. It stands outside the later block, so it shows even where there is no later review.
  const { reply_content, reply_time, additional_content, additional_images } = evaluateInfo;
  return (
    <View style={styles.item}>
      <View style={styles.head}>
        <PublicAvatar avatar={avatar} size={40} />
        <View style={styles.author}>
          <Text numberOfLines={1} style={styles.name}>
            {written(nickname)}
          </Text>
          <TimeFormat value={create_time} style={styles.time} />
        </View>
        <Rater value={score} size={12} />
      </View>
      {!!content && <Text style={styles.content}>{written(content)}</Text>}
      <Photos images={images} />
      <ShopReply text={reply_content} time={reply_time} />
      {hasLaterReview(evaluateInfo) && (
        <View style={styles.later}>
          <Text style={styles.laterTitle}>{laterReviewTitle(evaluateInfo)}</Text>
          {!!additional_content && <Text style={styles.content}>{written(additional_content)}</Text>}
          <Photos images={additional_images} />
        </View>
      )}
      <ShopReply text={evaluateInfo.reply_content2} time={evaluateInfo.reply_time2} />
    </View>
  );
}

/**
 * A row of thumbnails that wraps; pressing one opens the gallery at that picture.
 */
function Photos({ images }: { images?: string[] | null }) {
  const navigation = useAppNavigation();
  // Covers null, undefined and an empty list alike, so no empty row adds a gap to the item.
  if (!images?.length) return null;
  // The gallery gets the whole list in the same order as the thumbnails, which is why `index` fits
  // both: pressing the third thumbnail passes 2 and opens the third picture.
  const gallery = images.map(uri => ({ source: { uri } }));
  return (
    <View style={styles.photos}>
      {images.map((uri, index) => (
        <Press
          key={index}
          accessibilityLabel={tx('评价图片')}
          onPress={() => navigation.navigate('photoGallery', { images: gallery, index })}
        >
          <ThemeFastImage source={{ uri }} style={styles.photo} />
        </Press>
      ))}
    </View>
  );
}

/**
 * The text decides whether the answer appears at all; a time without a text draws nothing.
 */
const ShopReply = ({ text, time }: { text?: string; time?: number }) =>
  text ? (
    <View style={styles.reply}>
      <Text style={styles.replyText}>
        <Text style={styles.shop}>客服：</Text>
        {text}
      </Text>
      <TimeFormat value={time} style={styles.time} />
    </View>
  ) : null;

/**
 * The `gap` values set the space between the parts, so a part that renders null leaves no hole
 * behind.
 */
const styles = StyleSheet.create({
  item: {
    gap: 10,
    paddingHorizontal: 15,
    paddingVertical: 16,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.line,
    backgroundColor: colors.white,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  author: { flex: 1, gap: 3 },
  name: { color: colors.text, fontSize: 14, fontWeight: '500' },
  time: { color: colors.quiet, fontSize: 12 },
  content: { color: colors.text, fontSize: 14, lineHeight: 21 },
  photos: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  photo: { width: 80, height: 80, borderRadius: 8 },
  reply: { gap: 4, padding: 12, borderRadius: 8, backgroundColor: colors.page },
  replyText: { color: colors.second, fontSize: 13, lineHeight: 19 },
  shop: { color: colors.text, fontWeight: '600' },
  later: { gap: 8 },
  laterTitle: {
    paddingLeft: 8,
    borderLeftWidth: 3,
    borderLeftColor: colors.brand,
    color: colors.brand,
    fontSize: 13,
    fontWeight: '500',
  },
});
