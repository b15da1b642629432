import { Platform, StyleSheet } from 'react-native';
import { GoodsPrice } from '@/components/price/GoodsPrice';
import { NB } from '@/components/price/NB';
import { Text } from '@/components/Text';
import { colors } from '@/config/colors';
import type { LessonRecord } from '@/services/lesson';

/** Elsewhere lessons are sold for coins. */
export const PAID_BY_ALIPAY = Platform.OS === 'android';

type Priced = Pick<LessonRecord, 'is_pay' | 'pay_amount'>;

/** What a lesson costs, as it is paid here. */
export function LessonAmount({ lesson, size }: { lesson: Priced; size: number }) {
  const { is_pay, pay_amount } = lesson;
  if (!is_pay) return <Text style={styles.free}>免费</Text>;
  if (PAID_BY_ALIPAY) return <GoodsPrice price={pay_amount} fontSize={size} fontColor={colors.playing} />;
  return (
    <NB
      price={pay_amount}
      iconSize={size + 2}
      fontStyle={{ color: colors.playing, fontSize: size }}
      style={styles.coins}
    />
  );
}

const styles = StyleSheet.create({
  free: { color: colors.nightSecond, fontSize: 14 },
  coins: { gap: 6 },
});
