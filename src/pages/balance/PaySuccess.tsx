/*
 * Shows a fixed success page with a check mark, the amount and the way of payment. Both texts come
 * straight from the route's parameters, and nothing is fetched or checked here, so a caller must
 * already know that the money has been paid before it navigates to this page.
 */
import { StyleSheet } from 'react-native';
import { LucideIcon } from '@/components/icons/LucideIcon';
import { useParams } from '@/components/navigation';
import { ScreenFrame } from '@/components/ScreenFrame';
import { standardOptions } from '@/components/screenOptions';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';

export const screenProps = { options: standardOptions() };

/** Says that money has been paid in. */
export default function PaySuccess() {
  // A parameter that is left out becomes an empty text, so without pay_amount the ￥ stands alone.
  // The amount is drawn as passed, without rounding or formatting.
  const { pay_amount = '', pay_type = '' } = useParams<'balance/success'>();
  return (
    <ScreenFrame title="充值结果" backgroundColor={colors.white} contentStyle={styles.page}>
      <LucideIcon name="check-circle" size={60} strokeWidth={1.5} color="#27BB30" />
      <Text accessibilityRole="header" style={styles.title}>
        充值成功
      </Text>
      <Text style={styles.sign}>
        ￥<Text style={styles.amount}>{pay_amount}</Text>
      </Text>
      <Text style={styles.way}>{pay_type}</Text>
    </ScreenFrame>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 14, paddingTop: 110 },
  title: { color: colors.text, fontSize: 19, fontWeight: '600' },
  sign: { color: colors.brand, fontSize: 16 },
  amount: { fontSize: 25, fontWeight: '600' },
  way: { color: colors.quiet, fontSize: 13 },
});
