/*
 * Draws a coupon as a ticket: its worth and threshold on a coloured part at the left, its title,
 * validity and range in the middle, and whatever the caller adds at the right. The coupon's kind
 * decides whether an amount or a discount is drawn, and the wording comes from the text helpers.
 * Being `off` changes colours only; it doesn't block presses on the children.
 */
import { type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { GoodsDiscount } from '@/components/price/GoodsDiscount';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import { written } from '@/i18n/written';
import type { CouponTerms } from '@/services/coupon';
import { useTextScale } from '@/theme/fonts';
import { DarkGround } from '@/theme/look';
import { isReduction, rangeText, thresholdText, validityText } from './couponTexts';

interface Props {
  coupon: CouponTerms;
  /** It can't be taken or used: greyed out. */
  off?: boolean;
  /** At its right end. */
  children?: ReactNode;
}

/** A coupon with its terms. */
export function CouponTicket({ coupon, off = false, children }: Props) {
  // The holes are discs painted in the colour behind the ticket, so this must match the screen's
  // background or they show up as dots.
  const ground = use(DarkGround) ? colors.nightPage : colors.page;
  // Empty for an unknown range, which then leaves out the whole tag rather than a blank coloured
  // box.
  const range = rangeText(coupon);
  // Undefined when the coupon has no reduction terms. `Number` then gives NaN, the comparison
  // below is false and the larger size applies: 999 gets 26, 1000 gets 20.
  const reduction = coupon.coupon_type1?.reduce_amount;
  // It fills its part of the ticket, and has no room to grow.
  const fontSize = (Number(reduction) >= 1000 ? 20 : 26) / useTextScale();
  // Shared by both branches below, so amounts and discounts look alike.
  const value = { fontSize, fontColor: colors.white };
  return (
    <View style={styles.card}>
      <View style={[styles.worth, off && styles.worthOff]}>
        <View style={styles.edge}>
          {Array.from({ length: HOLES }, (_, place) => (
            <View key={place} style={[styles.hole, { backgroundColor: ground }]} />
          ))}
        </View>
        {isReduction(coupon) ? (
          <GoodsPrice price={reduction} {...value} />
        ) : (
          <GoodsDiscount price={coupon.coupon_type2?.discount} {...value} />
        )}
        <Text style={styles.threshold}>{thresholdText(coupon)}</Text>
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.title, off && styles.faint]}>
          {written(coupon.title)}
        </Text>
        <Text style={styles.validity}>{validityText(coupon)}</Text>
        {range !== '' && <Text style={[styles.range, off && styles.faintRange]}>{range}</Text>}
      </View>
      {children}
    </View>
  );
}

/**
 * Nine holes of 8 take 72 of the minimum height of 100; `space-around` spreads the remaining 28,
 * about 3 between neighbours.
 */
const HOLES = 9;

/**
 * The edge sits 4 to the left of the card and its holes are 8 wide, so the card's `overflow:
 * 'hidden'` cuts them into half circles.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 100,
    flexDirection: 'row',
    alignItems: 'stretch',
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: colors.white,
  },
  worth: {
    width: '33%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingLeft: 6,
    backgroundColor: colors.brand,
  },
  worthOff: { backgroundColor: colors.off },
  edge: { position: 'absolute', top: 0, bottom: 0, left: -4, justifyContent: 'space-around' },
  hole: { width: 8, height: 8, borderRadius: 4 },
  threshold: { color: colors.white, fontSize: 12 },
  texts: { flex: 1, alignItems: 'flex-start', justifyContent: 'center', gap: 6, padding: 12 },
  title: { color: colors.text, fontSize: 15, lineHeight: 20, fontWeight: '600' },
  faint: { color: colors.quiet },
  validity: { color: colors.quiet, fontSize: 12 },
  range: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    color: colors.brand,
    backgroundColor: '#FBEBED',
    fontSize: 11,
  },
  faintRange: { color: colors.quiet, backgroundColor: colors.page },
});
