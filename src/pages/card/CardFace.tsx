/*
 * Draws a membership card as picture, shade and texts laid over one another in that order.
 * CardFace takes its time, status and price ready made, so one face serves cards on sale and cards
 * held. For a held card, HeldCardFace works out time and status from the clock and passes them on.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { ImageCache } from '@/components/image/ImageCache';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { LinePrice } from '@/components/price/LinePrice';
import { Text } from '@/components/Text';
import { useTime } from '@/components/useTime';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { CardTerms, MemberCardRecord, UserCardRecord } from '@/services/memberCard';
import { useTextScale } from '@/theme/fonts';
import { expiryOf, statusOf } from './cardTexts';
import { MemberStatusBadge } from './shared/MemberStatusBadge';

/**
 * Status and price are independent of each other, and each is left out of the drawing when it
 * isn't given. A card on sale that the member also holds can therefore show a status too.
 */
interface Props {
  card: CardTerms;
  /** How long it holds. */
  time: string;
  /** Of a card that is held. */
  status?: string;
  /** Of a card on sale. */
  price?: Pick<MemberCardRecord, 'price' | 'line_price'>;
}

/**
 * One brown tone after another, ever more see-through from 0.96 to 0.45: the picture is nearly
 * hidden where the gradient begins and shows best where it ends. That keeps light text readable on
 * any picture.
 */
const SHADES = ['rgba(42,28,24,0.96)', 'rgba(58,40,31,0.8)', 'rgba(42,28,24,0.45)'] as const;
/**
 * Fractions of the card's size: the right edge, three tenths of the way down.
 */
const END = { x: 1, y: 0.3 };

/** A membership card, as one would hold it. */
export const CardFace = ({ card, time, status, price }: Props) => (
  <View style={[styles.card, { aspectRatio: 1.72 / useTextScale() }]}>
    <ImageCache source={{ uri: card.img ?? '' }} style={styles.picture} />
    <LinearGradient colors={SHADES} end={END} style={StyleSheet.absoluteFill} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text numberOfLines={2} style={styles.title}>
          {written(card.title)}
        </Text>
        {status && <MemberStatusBadge status={status} />}
      </View>
      {card.description !== undefined && card.description !== '' && (
        <Text numberOfLines={2} style={styles.description}>
          {written(card.description)}
        </Text>
      )}
      <View style={styles.gap} />
      <View style={styles.line}>
        <Text style={styles.time}>{time}</Text>
        {price && <Price {...price} />}
      </View>
    </View>
  </View>
);

/** The member's own card. */
export function HeldCardFace({ card }: { card: UserCardRecord }) {
  // Both texts depend on the present time as well as on the card, so they go through useTime,
  // which supplies now, instead of being worked out once from the record.
  const time = useTime(now => expiryOf(card, now));
  const status = useTime(now => statusOf(card, now));
  return <CardFace card={card} status={status} time={time} />;
}

/**
 * The line price is shown only when it is really higher: 99 beside 68 appears, 68 beside 68 does
 * not. Both are turned into numbers first, as texts would compare by character and put '9' above
 * '10'. A missing line price becomes NaN, which is never greater, so it is left out as well.
 */
const Price = ({ price, line_price }: Pick<MemberCardRecord, 'price' | 'line_price'>) => (
  <View style={styles.price}>
    {Number(line_price) > Number(price) && (
      <LinePrice price={line_price} fontSize={13} fontColor="rgba(255,255,255,0.6)" />
    )}
    <GoodsPrice price={price} fontSize={22} fontColor={colors.gold} />
  </View>
);

/**
 * No height is set here, because the face gets its aspect ratio from the text scale and grows
 * taller with larger type. At a width of 344 a scale of 1 gives a height of 200, and 1.25 gives
 * 250. The empty gap takes up the spare height and pushes time and price to the bottom.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    borderRadius: 20,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: 'rgba(232,213,165,0.35)',
    overflow: 'hidden',
    backgroundColor: '#2A1C18',
  },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  texts: { flex: 1, gap: 8, padding: 20 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12 },
  title: { flexShrink: 1, minWidth: 0, color: colors.gold, fontSize: 21, lineHeight: 29, fontWeight: '600' },
  description: { maxWidth: '75%', color: 'rgba(255,255,255,0.8)', fontSize: 13, lineHeight: 20 },
  gap: { flex: 1 },
  time: { flexShrink: 1, color: colors.white, fontSize: 14 },
  price: { flexDirection: 'row', alignItems: 'flex-end', gap: 8 },
});
