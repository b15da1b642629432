/*
 * Draws a held coupon as a pressable ticket that acts as a radio button. Whether `onPress` was
 * given decides how it looks and behaves: with it the ticket carries a mark, without it the press
 * is disabled and the ticket is drawn as off. No state is kept here, so the parent has to pass
 * `chosen` back after a press.
 */
import { StyleSheet } from 'react-native';
import { CouponTicket } from '@/components/coupon/CouponTicket';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { Press } from '@/components/Press';
import type { CouponTerms } from '@/services/coupon';
import { ThemeStyle } from '@/theme/styles';

interface Props {
  coupon: CouponTerms;
  /** Without it the coupon is one that can't be used here. */
  onPress?: () => void;
  chosen?: boolean;
}

/** A coupon that the member holds. */
export function CouponCard({ coupon, onPress, chosen = false }: Props) {
  // An explicit `undefined` counts as not given, so a parent can switch the card off that way.
  const usable = onPress !== undefined;
  return (
    <Press
      accessibilityRole="radio"
      aria-checked={chosen}
      disabled={!usable}
      repeats
      onPress={onPress}
      style={styles.card}
    >
      <CouponTicket coupon={coupon} off={!usable}>
        {usable && (
          <LucideIcon
            name={chosen ? 'check-circle' : 'radio-button-unchecked'}
            size={20}
            color={chosen ? ThemeStyle.themeColor : '#C4C4C8'}
            style={styles.mark}
          />
        )}
      </CouponTicket>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginTop: 12 },
  mark: { alignSelf: 'center', marginRight: 14 },
});
