/*
 * Draws a held coupon as a ticket with radio semantics and a `ChoiceMark`. The parent owns the
 * choice: a press only calls `onPress`, and the mark moves when `chosen` comes back changed.
 */
import { StyleSheet } from 'react-native';
import { ChoiceMark } from '@/components/ChoiceMark';
import { CouponTicket } from '@/components/coupon/CouponTicket';
import { Press } from '@/components/Press';
import type { CouponTerms } from '@/services/coupon';

interface Props {
  coupon: CouponTerms;
  /** Without it the coupon is one that can't be used here. */
  onPress?: () => void;
  chosen?: boolean;
}

/** A coupon that the member holds. */
export function CouponListItem({ coupon, onPress, chosen = false }: Props) {
  // One flag drives the disabled press, the off look and the missing mark, so the three can't
  // disagree.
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
        {usable && <ChoiceMark chosen={chosen} style={styles.mark} />}
      </CouponTicket>
    </Press>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: 16, marginTop: 12 },
  mark: { alignSelf: 'center', marginRight: 14 },
});
