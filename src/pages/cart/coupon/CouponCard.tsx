import { StyleSheet, View } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import { GoodsDiscount } from '@/components/price/GoodsDiscount';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { CouponTerms } from '@/services/coupon';
import { ThemeStyle } from '@/theme/styles';
import { isReduction, rangeText, thresholdText, validityText } from './couponTexts';

interface Props {
  coupon: CouponTerms;
  /** Without it the coupon is one that can't be used here. */
  onPress?: () => void;
  chosen?: boolean;
}

/** A coupon that the member holds. */
export function CouponCard({ coupon, onPress, chosen = false }: Props) {
  const usable = onPress !== undefined;
  const range = rangeText(coupon);
  const value = { fontSize: 26, fontColor: '#fff' };
  return (
    <Press
      accessibilityRole="radio"
      aria-checked={chosen}
      disabled={!usable}
      repeats
      onPress={onPress}
      style={styles.card}
    >
      <View style={[styles.worth, !usable && styles.unusable]}>
        <View style={styles.edge}>
          {Array.from({ length: HOLES }, (_, place) => (
            <View key={place} style={styles.hole} />
          ))}
        </View>
        {isReduction(coupon) ? (
          <GoodsPrice price={coupon.coupon_type1?.reduce_amount} {...value} />
        ) : (
          <GoodsDiscount price={coupon.coupon_type2?.discount} {...value} />
        )}
        <Text style={styles.threshold}>{thresholdText(coupon)}</Text>
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={[styles.title, !usable && styles.faint]}>
          {coupon.title}
        </Text>
        <Text style={styles.validity}>{validityText(coupon)}</Text>
        {range !== '' && <Text style={[styles.range, !usable && styles.faintRange]}>{range}</Text>}
      </View>
      {usable && (
        <LucideIcon
          name={chosen ? 'check-circle' : 'radio-button-unchecked'}
          size={20}
          color={chosen ? ThemeStyle.themeColor : '#C4C4C8'}
          style={styles.mark}
        />
      )}
    </Press>
  );
}

const HOLES = 9;

const styles = StyleSheet.create({
  card: {
    minHeight: 100,
    flexDirection: 'row',
    alignItems: 'stretch',
    marginHorizontal: 16,
    marginTop: 12,
    borderRadius: 8,
    overflow: 'hidden',
    backgroundColor: '#fff',
  },
  worth: {
    width: '33%',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingLeft: 6,
    backgroundColor: ThemeStyle.themeColor,
  },
  unusable: { backgroundColor: colors.off },
  edge: { position: 'absolute', top: 0, bottom: 0, left: -4, justifyContent: 'space-around' },
  hole: { width: 8, height: 8, borderRadius: 4, backgroundColor: colors.page },
  threshold: { color: '#fff', fontSize: 12 },
  texts: { flex: 1, alignItems: 'flex-start', justifyContent: 'center', gap: 6, padding: 12 },
  title: { color: colors.text, fontSize: 15, lineHeight: 20, fontWeight: '600' },
  faint: { color: colors.faint },
  validity: { color: colors.faint, fontSize: 12 },
  range: {
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    color: ThemeStyle.themeColor,
    backgroundColor: '#FBEBED',
    fontSize: 11,
  },
  faintRange: { color: colors.faint, backgroundColor: colors.page },
  mark: { alignSelf: 'center', marginRight: 14 },
});
